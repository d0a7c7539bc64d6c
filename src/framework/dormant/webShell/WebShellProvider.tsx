/*
 * Lays a header, the content and a footer between two sliding drawers, and hands the toggles to
 * the components inside through an injected context. Each side has its own state from `useSide`;
 * the provider combines the two to move and dim the page, to lock scrolling and to make the
 * overlay pressable. A press on the overlay or a navigation closes both sides.
 */
import { type ComponentType, type PropsWithChildren, useCallback, useEffect, useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { InjectedContextProvider } from '@/framework/di/InjectedContextProvider';
import { CreateWebStyles, lockScroll, unlockScroll } from '@/framework/dormant/webHelpers';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Drawer } from './Drawer';
import { type DrawerComponent, negative, transition, useDrawerOptions } from './drawerOptions';
import { WEB_SHELL_CONTEXT_TOKEN } from './useWebShell';

interface WebShellProviderProps {
  header?: ComponentType;
  footer?: ComponentType;
  leftDrawer?: DrawerComponent;
  rightDrawer?: DrawerComponent;
}

function useSide(position: 'left' | 'right', Content?: DrawerComponent) {
  const [isOpen, setOpen] = useState(false);
  const [isShowing, setShowing] = useState(false);
  // A toggle that is handed on as a press handler gets an event, which must count as nothing.
  const toggle = useCallback(
    (open?: boolean) => setOpen((was) => (typeof open === 'boolean' ? open : !was)),
    [],
  );
  const options = useDrawerOptions(Content);
  // `isOpen` turns at once, while `isShowing` is set by the drawer and stays true until it has
  // slid out. Either one keeps the content mounted, so it doesn't vanish in mid-slide.
  const isActive = isOpen || isShowing;

  const drawer = Content && (
    <Drawer {...options} position={position} open={isOpen} onChange={setShowing}>
      {isActive ? <Content close={() => toggle(false)} /> : null}
    </Drawer>
  );
  return { ...options, isOpen, isActive, toggle, drawer };
}

/** The frame of a web page: a header and a footer around the content, and a drawer at either side. */
export function WebShellProvider({
  header: Header,
  footer: Footer,
  leftDrawer,
  rightDrawer,
  children,
}: PropsWithChildren<WebShellProviderProps>) {
  const navigator = useNavigator();
  const left = useSide('left', leftDrawer);
  const right = useSide('right', rightDrawer);
  // With both sides open the right one is found first, so its opacity of 0.8, say, is used and not
  // the left one's 0.5.
  const open = [right, left].find(({ isOpen }) => isOpen);
  const active = [right, left].find(({ isActive }) => isActive);
  const isAnyOpen = open !== undefined;

  // Both toggles are stable, so this value is too: a drawer's change of state neither redraws the
  // context's readers nor renews the navigation listener.
  const shell = useMemo(
    () => ({ toggleLeftDrawer: left.toggle, toggleRightDrawer: right.toggle }),
    [left.toggle, right.toggle],
  );
  const closeAll = useCallback(() => {
    shell.toggleLeftDrawer(false);
    shell.toggleRightDrawer(false);
  }, [shell]);

  useEffect(() => navigator.listen(closeAll), [navigator, closeAll]);
  // Depends on the boolean because `open` is a new object at every render. Opening a second drawer
  // therefore leaves the lock as it is.
  useEffect(() => {
    if (!isAnyOpen) return;
    lockScroll();
    return unlockScroll;
  }, [isAnyOpen]);

  // Taken from the active side, not the open one, so that the page and the overlay still animate
  // while a drawer closes.
  const duration = active?.animationDuration ?? '0s';
  // If both sides push the page, the right one's margin stands later in the list and wins.
  const slide = [
    left.isOpen && left.slideShell && { marginLeft: left.width },
    right.isOpen && right.slideShell && { marginLeft: negative(right.width) },
  ];
  const dimming = { opacity: open?.overlayOpacity ?? 0 };

  return (
    <InjectedContextProvider token={WEB_SHELL_CONTEXT_TOKEN} value={shell}>
      <View style={[styles.root, active && styles.clipped]}>
        <View testID="shell-page" style={[styles.page, transition('margin-left', duration), slide]}>
          {Header ? <Header /> : null}
          {children}
          {Footer ? <Footer /> : null}
          <Pressable
            role="button"
            aria-label="Close drawer"
            aria-hidden={!active}
            disabled={!active}
            onPress={closeAll}
            style={[
              styles.overlay,
              transition('opacity', duration),
              dimming,
              active && StyleSheet.absoluteFill,
            ]}
          />
        </View>
        {left.drawer}
        {right.drawer}
      </View>
    </InjectedContextProvider>
  );
}

const styles = StyleSheet.create(
  CreateWebStyles({
    root: { flexGrow: 1 },
    clipped: { overflow: 'hidden' },
    page: { width: '100%', flexGrow: 1 },
    overlay: { position: 'absolute', backgroundColor: 'black' },
  } as const),
);
