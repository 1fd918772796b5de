/*
 * Shows the text as Android's own toast, for its short duration.
 */
import { ToastAndroid } from 'react-native';
import type { Toast } from './types';

export const toast: Toast = (text) => ToastAndroid.show(text, ToastAndroid.SHORT);
