import 'react-native';

// Styles and properties that only browsers know.
declare module 'react-native' {
  interface ViewStyle {
    backgroundImage?: string;
    minInlineSize?: string;
    overflowAnchor?: 'none';
    animationKeyframes?: Readonly<Record<string, object>>;
    animationDuration?: string;
    animationTimingFunction?: string;
    animationFillMode?: 'forwards';
    transitionProperty?: string;
    transitionDuration?: string;
    transitionTimingFunction?: string;
  }
  interface AnchorProps {
    /** Makes the element a link. */
    href?: string;
    hrefAttrs?: { readonly target?: string; readonly rel?: string };
  }

  interface TextProps extends AnchorProps {}

  interface ViewProps extends AnchorProps {
    /** Becomes "data-" attributes. */
    dataSet?: Readonly<Record<string, string | number>>;
    onMouseDown?: (event: { preventDefault: () => void }) => void;
  }

  interface TextInputProps {
    onClick?: () => void;
  }

  interface AccessibilityProps {
    'aria-activedescendant'?: string;
    'aria-autocomplete'?: 'list';
    'aria-controls'?: string;
    'aria-describedby'?: string;
    'aria-haspopup'?: 'dialog' | 'listbox' | 'menu';
    'aria-invalid'?: boolean;
    'aria-pressed'?: boolean;
    'aria-required'?: boolean;
  }
}

declare module 'react' {
  interface CSSProperties {
    /** What a style sheet reckons with. */
    [variable: `--${string}`]: string | number | undefined;
  }
}
