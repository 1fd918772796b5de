// Browsers bring their own secure random source.
