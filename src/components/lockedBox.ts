import type { ViewStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';

/** The box of a field that can be read only. */
export const lockedBox: ViewStyle = { backgroundColor: baseStyleGuide.wildSandApproxColor };
