/*
 * Wires the app's routes, storage and session tools into the `MenuFrame` and wraps the result as a
 * modal. Two stored flags are kept as the texts 'true' and 'false' and flipped from the menu's
 * rows. Handlers that leave the menu settle the modal through `resolve` or `reject`, and session
 * changes go through `sessionTools`.
 */
import { useApp } from '@/framework/app/useApp';
import { env } from '@/framework/env/env';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { flattenRoutes } from '@/framework/router/buildPath';
import { DEV_KEEP_SCREEN } from '@/framework/router/keptScreen';
import { reloadApp } from '@/platform/reload/reloadApp';
import { MenuFrame } from './MenuFrame';
import { TouchableRow } from './parts';
import { leaveEnvironment, setExpiredToken } from './sessionTools';
import { useStoredText } from './useStoredText';

const SEARCH_PROXY_KEY = 'mulesoftEnabled';

function DevMenuContent({ resolve, reject }: ModalProps) {
  const app = useApp();
  const navigator = useNavigator();
  const sInfoOptions = app?.config.sInfoOptions;
  const [keepPage, storeKeepPage] = useStoredText(DEV_KEEP_SCREEN);
  const [searchProxy, storeSearchProxy] = useStoredText(SEARCH_PROXY_KEY);

  const mulesoftStatus = searchProxy === undefined ? '' : String(searchProxy === 'true');
  // Anything other than 'true', an undefined value included, becomes 'true', so the first press on
  // an unset flag turns it on.
  const mulesoftToggle = () => storeSearchProxy(String(searchProxy !== 'true'));

  // Only routes flagged `quickDevMenu` get a row; before `app` exists the list is empty. A title
  // that isn't plain text gives way to the route's id.
  const screens = flattenRoutes(app?.routes ?? [])
    .filter(({ route }) => route.quickDevMenu)
    .map(({ route, id }) => ({
      title: typeof route.title === 'string' ? route.title : id,
      open() {
        // The modal is settled before the navigation starts.
        resolve();
        void navigator.open(id);
      },
    }));

  const restart = () => {
    resolve();
    return reloadApp();
  };

  return (
    <MenuFrame
      appConfig={{ env }}
      sInfoOptions={sInfoOptions}
      hiddenEnvs={env.app.hiddenEnvs}
      devKeepPage={keepPage === 'true'}
      keepLastPage={() => storeKeepPage(String(keepPage !== 'true'))}
      beforeSwitch={() => leaveEnvironment(sInfoOptions)}
      restart={restart}
      onHide={() => resolve()}
      onClose={() => reject()}
      screens={screens}
    >
      <TouchableRow onPress={() => setExpiredToken(sInfoOptions)}>Set Expired Token</TouchableRow>
      <TouchableRow onPress={mulesoftToggle}>Toggle Mulesoft - Current Status: {mulesoftStatus}</TouchableRow>
    </MenuFrame>
  );
}

export const DevMenu = makeModal(DevMenuContent, { accessibilityLabel: 'Developer menu' });
