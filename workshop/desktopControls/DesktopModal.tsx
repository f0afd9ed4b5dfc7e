/*
 * Shows a centred dialog that holds either the caller's own children or a ready-made question box.
 * The shape of the props picks between the two. Only the question form gives `CustomModal` a title
 * and a close handler. Visibility belongs to the caller: a press just calls the matching handler,
 * which has to turn `visible` off itself.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CloseIcon } from '#/icons';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { CTA } from './CTA';

type Action = { readonly label: string; readonly onClickHandler: () => void };

type BoxProps = {
  heading: string;
  description: string;
  primaryCta: Action;
  secondaryCta?: Action;
  /**
   * Without it there is no cross, and `CustomModal` gets no `onClose` either.
   */
  closeIcon?: Pick<Action, 'onClickHandler'>;
};

/** Shows its own content, or a question with one or two answers. */
type Props = { visible: boolean } & ({ children: ReactNode } | BoxProps);

/**
 * The second answer comes first in the row and uses the transparent look, which leaves the primary
 * button at the right end. On desktop the box has a fixed width of 390, elsewhere 90% of its
 * place.
 */
function QuestionBox({ heading, description, primaryCta, secondaryCta, closeIcon }: BoxProps) {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <View style={[styles.box, isDesktop && styles.desktopBox]}>
      {closeIcon && (
        <Touchable aria-label="Close" onPress={closeIcon.onClickHandler} hitSlop={12} style={styles.close}>
          <CloseIcon width={12} height={12} fill={baseStyleGuide.white} />
        </Touchable>
      )}
      <Text role="heading" aria-level={2} style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.description}>{description}</Text>
      <View style={styles.actions}>
        {secondaryCta && <CTA transparent {...secondaryCta} extStyles={{ labelFont: styles.action }} />}
        <CTA {...primaryCta} extStyles={{ labelFont: styles.action }} />
      </View>
    </View>
  );
}

export function DesktopModal({ visible, ...props }: Props) {
  // The test is for the presence of the key, not its value: passing `children={undefined}` still
  // selects the caller's own content, with no title and no close handler.
  const question = 'children' in props ? undefined : props;
  return (
    <CustomModal visible={visible} title={question?.heading} onClose={question?.closeIcon?.onClickHandler}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        {'children' in props ? props.children : <QuestionBox {...props} />}
      </View>
    </CustomModal>
  );
}

/**
 * The cross is positioned absolutely and takes no room in the box, so the heading starts at the
 * same height with or without it.
 */
const styles = StyleSheet.create({
  box: {
    width: '90%',
    padding: 20,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
    boxShadow: `0 0 30px 0 ${baseStyleGuide.baseDarkTextColorWithOpacity(0.2)}`,
  },
  desktopBox: { width: 390 },
  close: { position: 'absolute', top: 15, right: 15, zIndex: 1 },
  heading: { marginBottom: 5, fontSize: 18, fontWeight: baseStyleGuide.semiBoldFontWeight },
  description: { color: baseStyleGuide.boulderApproxColor },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 15, marginTop: 25 },
  action: { fontSize: 13 },
});
