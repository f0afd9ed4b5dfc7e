import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { defaultFeatureConfig, FeatureConfigContext } from '#/utils/appContexts';
import { makeResponsivePage } from '#/utils/makeResponsivePage';
import { ScreenDimsContext, screenDimsOf } from '#/utils/ScreenDimsContext';

const Page = makeResponsivePage(
  () => <View testID="mobile" />,
  () => <View testID="desktop" />,
);

test.each([
  [1023, false, 'mobile', 768],
  [1024, false, 'desktop', 1024],
  [1139, false, 'desktop', 1024],
  [1140, false, 'desktop', 1140],
  [1400, true, 'mobile', 1140],
])(
  'at %i wide, with the desktop layout switched off: %p, it shows the %s page',
  (width, disableDesktop, page, maxWidth) => {
    const dims = screenDimsOf({ width, height: 800, scale: 1, fontScale: 1 });
    render(
      <ScreenDimsContext value={dims}>
        <FeatureConfigContext value={{ ...defaultFeatureConfig, disableDesktop }}>
          <Page />
        </FeatureConfigContext>
      </ScreenDimsContext>,
    );
    expect(screen.getByTestId(page)).toBeTruthy();
    expect(dims.maxWidth).toBe(maxWidth);
  },
);
