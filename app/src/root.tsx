import { registerRootComponent } from 'expo';
import { enableSpotlightSearch, initialiseSentry } from 'kad-engine/root';
import { marketing } from 'kad-platform/analytics';
import { withSpan } from 'kad-platform/crash-reporting';
import { TouchBoundary } from 'kad-platform/crash-reporting/TouchBoundary';
import { letMouseDragShelves } from 'kad-platform/mouse-drag';
import { push } from 'kad-platform/push';
import { installKeyboardSupport } from 'kad-ui-library';
import { AppRegistry, LogBox } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { AppRoot } from './AppRoot';
import { AppRunner } from './AppRunner';
import { appName } from './appName';
import { engineConfig, moduleGenerators } from './engineConfig';

initialiseSentry();
enableSpotlightSearch();
// Screens that nobody sees stop redrawing.
enableFreeze();
installKeyboardSupport();
letMouseDragShelves();
// Some screens take callbacks as parameters. That is safe, since the navigation state is never stored or restored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

const runner = new AppRunner({ engineConfig, moduleGenerators });
withSpan('AppRunner.startEngine', runner._startEngine);

push.setBackgroundHandler(({ data }) => {
  if (data?.source === 'Insider') marketing.handleNotification(data);
});

function Root() {
  return (
    <TouchBoundary>
      <AppRoot startEngine={runner._startEngine} />
    </TouchBoundary>
  );
}

// The phone projects ask for the name that the framework gives them.
registerRootComponent(Root);
AppRegistry.registerComponent(appName.name, () => Root);
