import { Platform } from 'react-native';

function start(): void {
  // First: it installs the URL parser that everything else relies on.
  require('expo');
  (require('./BaseApp/launch') as typeof import('./BaseApp/launch')).startApp();
}

// Expo throws and catches while it loads. For as long as the whole script is on the stack, a browser answers the first
// throw by parsing all of it again.
if (Platform.OS === 'web') queueMicrotask(start);
else start();
