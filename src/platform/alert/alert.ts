import { Alert } from 'react-native';

/** The system's dialog, with one button that closes it. */
export const showAlert = (...texts: [title: string, message?: string]): void => Alert.alert(...texts);
