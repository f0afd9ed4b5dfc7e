import type { CSSProperties, ReactElement } from 'react';
import { rootProps, Svg } from './vector';

export interface IconProps {
  testID?: string;
  viewBox?: string;
  width?: number | string;
  height?: number | string;
  fill?: string;
  color?: string;
  customStyles?: CSSProperties;
  aspectRatio?: string;
}

/**
 * Makes one icon of a drawing; called once for each, when its file loads.
 * @__NO_SIDE_EFFECTS__ keeps icons that a page does not show out of its bundle.
 */
export const CreateIcon = (drawing: ReactElement, defaultViewBox?: string, name?: string) =>
  // biome-ignore lint/correctness/noComponentHookFactories: icons are made at module level, never in a render
  function IconComponent({ testID, viewBox, width, height, fill, color, customStyles, aspectRatio }: IconProps) {
    // The close icons' style depends on the page's path, which a memoised element would miss.
    'use no memo';
    return (
      <Svg
        {...rootProps(testID || 'svg-img', customStyles, name)}
        viewBox={viewBox || defaultViewBox || `0 0 ${width} ${height}`}
        width={width}
        height={height}
        fill={fill || '#000'}
        color={color || '#000'}
        preserveAspectRatio={aspectRatio || 'none'}
      >
        {drawing}
      </Svg>
    );
  };

export type IconComponent = ReturnType<typeof CreateIcon>;
