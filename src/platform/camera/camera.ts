import { requestCameraPermissionsAsync } from 'expo-image-picker';

/** Asks the customer once; afterwards it tells what they said. */
export const requestCameraPermission = async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted;
