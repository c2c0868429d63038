vec3 effect() { return nothing_of_that_name(uv); }
