/** Stage pixels per frame and frame. */
export const HEXLARK_GRAVITY_ACCEL = 1.3;
export const MERCURY_GRAVITY_ACCEL = 3.78;
export const VENUS_GRAVITY_ACCEL = 8.8;
export const EARTH_GRAVITY_ACCEL = 9.78;
export const MARS_GRAVITY_ACCEL = 3.72;
export const JUPITER_GRAVITY_ACCEL = 23.1;
export const SATURN_GRAVITY_ACCEL = 9.05;
export const URANUS_GRAVITY_ACCEL = 8.69;
export const NEPTUNE_GRAVITY_ACCEL = 11;
export const SUN_GRAVITY_ACCEL = 274;
export const MOON_GRAVITY_ACCEL = 1.63;
export const GANYMEDE_GRAVITY_ACCEL = 1.42;
export const PLUTO_GRAVITY_ACCEL = 0.62;
export const CERES_GRAVITY_ACCEL = 0.27;
export const ERIS_GRAVITY_ACCEL = 0.77;
export const MAKEMAKE_GRAVITY_ACCEL = 0.5;
export const HAUMEA_GRAVITY_ACCEL = 0.63;
