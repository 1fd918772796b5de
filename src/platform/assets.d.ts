/**
 * Lets TypeScript accept imports of `.wasm` files, typed as `any`.
 */
declare module '*.wasm';
