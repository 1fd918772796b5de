/** The key-value store of texts. `clear` removes every key of the application, but nothing of the secure store. */
export { default as storage } from '@react-native-async-storage/async-storage';
