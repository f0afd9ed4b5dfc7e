import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Linking,
  Platform,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { createPath, type To, useHref, useLocation, useNavigate } from 'react-router';
import { Text } from './Text';
import { Touchable } from './Touchable';

type PressHandler = (event: GestureResponderEvent) => void;

type Target = {
  to: To;
  /** Opens outside the app: in a new tab, or with the phone's own handler. */
  external?: boolean;
  /** Called before an external link opens. */
  onClickHandler?: PressHandler;
  /** Called before a link within the app navigates. On the web it replaces `onClickHandler`. */
  onClick?: PressHandler;
  state?: unknown;
  replace?: boolean;
  target?: string;
};

type Props<Style> = Target & {
  style?: StyleProp<Style>;
  testID?: string;
  'aria-label'?: string;
  children?: ReactNode;
};

/** A click that asks for a new tab or a download, and one that was already answered, is not the app's to follow. */
function isTaken(event: GestureResponderEvent) {
  const { nativeEvent } = event;
  if (Platform.OS !== 'web' || !(nativeEvent instanceof MouseEvent)) return false;
  const asksForTab = nativeEvent.metaKey || nativeEvent.ctrlKey || nativeEvent.shiftKey || nativeEvent.altKey;
  return asksForTab || nativeEvent.button !== 0 || event.isDefaultPrevented();
}

function useRouteLink({ to, state, replace, target, onClick }: Target) {
  const href = useHref(to);
  const isHere = createPath(useLocation()) === href;
  const navigate = useNavigate();

  const follow = (event: GestureResponderEvent) => {
    onClick?.(event);
    if (isTaken(event)) return;
    if (Platform.OS === 'web') event.preventDefault();
    navigate(to, { state, replace: replace ?? isHere });
  };
  return { href, hrefAttrs: { target }, onPress: follow };
}

function externalLink({ to, target = '_blank', onClick, onClickHandler }: Target) {
  const href = typeof to === 'string' ? to : createPath(to);
  if (Platform.OS === 'web') {
    return { href, hrefAttrs: { target, rel: 'noopener noreferrer' }, onPress: onClick ?? onClickHandler };
  }
  const open = (event: GestureResponderEvent) => {
    onClickHandler?.(event);
    Linking.openURL(href).catch(() => undefined);
  };
  return { onPress: open };
}

const looksOf = <Style,>({ style, testID, children, 'aria-label': label }: Props<Style>) => ({
  role: 'link' as const,
  style,
  testID,
  'aria-label': label,
  children,
});

function RouteLink(props: Props<ViewStyle>) {
  return <Touchable {...looksOf(props)} {...useRouteLink(props)} />;
}

function RouteLinkText(props: Props<TextStyle>) {
  return <Text {...looksOf(props)} {...useRouteLink(props)} />;
}

export function Link(props: Props<ViewStyle>) {
  return props.external ? <Touchable {...looksOf(props)} {...externalLink(props)} /> : <RouteLink {...props} />;
}

/** A link that can stand inside a line of text. */
export function LinkText(props: Props<TextStyle>) {
  return props.external ? <Text {...looksOf(props)} {...externalLink(props)} /> : <RouteLinkText {...props} />;
}
