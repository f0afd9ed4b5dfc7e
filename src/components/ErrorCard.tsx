/*
 * Shows one error as a card that asks to be removed, either when its time runs out or when its
 * button is pressed. Both ways end in `deleteError` with the element itself; the card keeps no
 * state, so it goes away only when the parent stops drawing it. Phones and desktops share the
 * markup but not the styles, and the desktop card adds an icon that is larger beside a title.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorToastIcon } from '#/icons';
import type { ErrorItem } from '#/utils/errorItem';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = {
  element: ErrorItem;
  deleteError: (item: ErrorItem) => void;
  isDesktop?: boolean;
};

/**
 * In milliseconds. It also stands in for a duration of 0, since `||` passes over every falsy
 * value: 0 means five seconds, not "at once" or "for ever".
 */
const defaultDuration = 5000;

export function ErrorCard({ element, deleteError, isDesktop = false }: Props) {
  const { title, description, action, callback } = element;
  const look = isDesktop ? desktopStyles : phoneStyles;

  // Reads the newest `deleteError` and `element` when the time is up. That keeps the function out
  // of the effect's dependencies, so a parent that passes a new one at each render doesn't start
  // the countdown again.
  const expire = useEffectEvent(() => deleteError(element));
  // The countdown belongs to the element object. If another object arrives after 2 of 5 seconds,
  // the cleanup drops the old timer and the new element gets its full time, even if its fields are
  // equal. Unmounting clears the timer as well.
  useEffect(() => {
    const timer = setTimeout(() => expire(), element.duration || defaultDuration);
    return () => clearTimeout(timer);
  }, [element]);

  // Reached only through the button, which is drawn only when there is an `action`; a card that
  // times out never runs `callback`. Should `callback` throw, the card stays until its timer ends.
  const answer = () => {
    callback?.();
    deleteError(element);
  };

  return (
    <View role="alert" aria-live="polite" style={look.card}>
      {isDesktop && (
        <View style={{ marginRight: title ? 15 : 10 }}>
          <ErrorToastIcon width={title ? 27 : 20} height={title ? 27 : 20} />
        </View>
      )}
      <View style={look.texts}>
        {title ? <Text style={look.title}>{title}</Text> : null}
        {description ? (
          <Text
            style={[look.description, isDesktop && (title ? desktopStyles.narrow : desktopStyles.loneDescription)]}
            numberOfLines={6}
          >
            {description}
          </Text>
        ) : null}
      </View>
      {action ? (
        <Touchable onPress={answer} hitSlop={10} style={look.button}>
          <Text style={look.action}>{action}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

const { baseLightTextColor, baseLightTextColorWithOpacity, boldFontWeight, semiBoldFontWeight } = baseStyleGuide;

const phoneStyles = StyleSheet.create({
  card: {
    width: '91%',
    maxWidth: 700,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 10,
    rowGap: 8,
    padding: baseStyleGuide.defaultPadding,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: '#454545',
  },
  /** On an enlarged page the button goes below, or a long text would lose its end. */
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 180 },
  title: { color: baseStyleGuide.white, fontSize: 14, fontWeight: semiBoldFontWeight },
  description: { color: baseLightTextColorWithOpacity(0.75), fontSize: baseStyleGuide.smallFontSize },
  button: { marginLeft: 'auto' },
  action: { color: baseStyleGuide.white, fontWeight: semiBoldFontWeight },
});

/**
 * `narrow` and `loneDescription` exclude each other: below a title the description is paler and at
 * most 350 wide, while on its own it takes the full text colour.
 */
const desktopStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: baseStyleGuide.defaultPadding,
    borderWidth: 2,
    borderColor: '#aa2613',
    borderRadius: 8,
    backgroundColor: '#c23824',
    boxShadow: '0 0 20px rgba(194, 56, 36, 0.4)',
  },
  texts: { flexShrink: 1 },
  title: {
    marginBottom: 4,
    color: baseLightTextColor,
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: boldFontWeight,
  },
  description: { color: baseLightTextColorWithOpacity(0.75) },
  narrow: { maxWidth: 350 },
  loneDescription: { color: baseLightTextColor },
  button: { marginLeft: 20 },
  action: { color: baseLightTextColor, fontWeight: boldFontWeight },
});
