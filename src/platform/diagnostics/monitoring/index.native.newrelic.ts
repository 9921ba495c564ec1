import type { monitoring as standIn } from '.';
import { openKit } from '../../kit';

const { tell } = openKit(
  () => (require('newrelic-react-native-agent') as typeof import('newrelic-react-native-agent')).default,
);

export const monitoring: Omit<typeof standIn, 'agent'> = {
  start: (token, options) =>
    tell((agent) => {
      // It has no option against sending the console and uncaught errors as they are, but skips what it believes done.
      agent.state.didOverrideConsole = true;
      agent.state.didAddErrorHandler = true;
      agent.state.didAddPromiseRejection = true;
      agent.startAgent(token, options);
    }),
  setAppVersion: (appVersion) => tell((agent) => agent.setJSAppVersion(appVersion)),
};
