/** Comes to rest without swinging: a tension of 65 with a friction of 11. */
export const calmSpring = { stiffness: 320.7, damping: 34, mass: 1 };
/** Swings a little past its end: a tension of 80 with a friction of 10. */
export const livelySpring = { stiffness: 375, damping: 31, mass: 1 };
