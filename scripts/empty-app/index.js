/*
 * Registers an app that shows nothing but a Start button.
 */
import { registerRootComponent } from 'expo';
import { Button } from 'react-native';

registerRootComponent(() => <Button title="Start" accessibilityLabel="Start" />);
