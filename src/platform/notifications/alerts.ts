import { Alert } from 'react-native';

/** A plain system alert with one button. Resolves when the user has closed it. */
export function showAlert(text: string, button = 'متوجه شدم'): Promise<void> {
  return new Promise((resolve) => {
    const close = () => resolve();
    Alert.alert('', text, [{ text: button, onPress: close }], { cancelable: true, onDismiss: close });
  });
}
