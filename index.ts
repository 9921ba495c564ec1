// First: it installs the URL parser that everything else relies on. The bundler forgets this line as soon as the file
// imports anything by name from the same package.
import 'expo';
import { startApp } from './BaseApp/launch';

startApp();
