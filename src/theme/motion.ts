/** Comes to rest without swinging: a tension of 65 with a friction of 11. */
export const calmSpring = { stiffness: 320.7, damping: 34, mass: 1 };
