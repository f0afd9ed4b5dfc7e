import { useRef, useState } from 'react';
import { View } from 'react-native';
import { createMemoryRouter, RouterProvider } from 'react-router';
import { NoSearchIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from '../controls';
import {
  BaseErrorCard,
  Carousel,
  CTA,
  DesktopModal,
  DiagonalLineThrough,
  DrawerModal,
  ProgressBar,
  Sticky,
  SuccessHandler,
} from '../desktopControls';
import type { CarouselHandle } from '../desktopControls/Carousel';
import { Sample, Samples } from '../Sample';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;
const slides = ['#C30B12', '#F7941D', '#1CAF5E'];

function Slides() {
  const carousel = useRef<CarouselHandle>(null);
  return (
    <Sample title="Carousel">
      <Carousel ref={carousel}>
        {slides.map((color, index) => (
          <View key={color} style={{ height: 120, justifyContent: 'center', backgroundColor: color }}>
            <Text style={{ color: '#FFF', textAlign: 'center' }}>Slide {index + 1}</Text>
          </View>
        ))}
      </Carousel>
      <View style={[row, { marginTop: 12 }]}>
        <CTA label="Back" onClickHandler={() => carousel.current?.slickPrev()} />
        <CTA label="Next" onClickHandler={() => carousel.current?.slickNext()} />
        <CTA label="Play" onClickHandler={() => carousel.current?.slickPlay()} />
        <CTA label="Pause" onClickHandler={() => carousel.current?.slickPause()} />
      </View>
    </Sample>
  );
}

function Windows() {
  const [open, setOpen] = useState<'question' | 'drawer'>();
  const close = () => setOpen(undefined);
  return (
    <Sample title="Dialog and drawer">
      <View style={row}>
        <CTA label="Ask" onClickHandler={() => setOpen('question')} />
        <CTA label="Open the drawer" onClickHandler={() => setOpen('drawer')} />
      </View>
      <DesktopModal
        visible={open === 'question'}
        heading="Leave this page?"
        description="What you have entered will be lost."
        primaryCta={{ label: 'Stay', onClickHandler: close }}
        secondaryCta={{ label: 'Leave', onClickHandler: close }}
        closeIcon={{ onClickHandler: close }}
      />
      <DrawerModal open={open === 'drawer'} onClose={close} hideOnClickOutside header={<Text>Price Summary</Text>}>
        <Text>₹ 5,232</Text>
      </DrawerModal>
    </Sample>
  );
}

const paths = ['/search', '/booking', '/booking/addons/seats', '/booking/prepayment'];
const steps = [
  { id: 1, label: 'Flights', uri: '/search' },
  { id: 2, label: 'Travellers', uri: '/booking' },
  { id: 3, label: 'Add-ons', uri: ['/booking/addons', '/booking/addons/seats'] },
  { id: 4, label: 'Payment', uri: '/booking/prepayment' },
];

function Progress() {
  const [activePath, setActivePath] = useState('/booking/addons/seats');
  return (
    <Sample title="Progress">
      <ProgressBar
        activePath={activePath}
        listItems={{ data: steps, styles: { itemSeparator: { 768: 24 } } }}
        maxWidth={768}
      />
      <View style={[row, { marginTop: 12 }]}>
        {paths.map((path) => (
          <CTA key={path} label={path} onClickHandler={() => setActivePath(path)} />
        ))}
      </View>
    </Sample>
  );
}

function Success() {
  const [count, setCount] = useState(0);
  return (
    <Sample title="Success">
      <CTA label="Say it" onClickHandler={() => setCount(count + 1)} />
      <SuccessHandler label={count ? `Your trip was changed (${count})` : ''} />
    </Sample>
  );
}

const Pieces = () => (
  <Samples width={500}>
    <Sample title="Nothing found">
      <BaseErrorCard
        imageComponent={<NoSearchIcon width={110} height={98} viewBox="0 0 55 49" />}
        title="No flights with the"
        searchSpecialCode="Student"
        subTitle="Try another day."
        actionText="Search again"
        onActionPress={() => undefined}
      />
    </Sample>
    <Slides />
    <Windows />
    <Progress />
    <Success />
    <Sample title="Sold out">
      <DiagonalLineThrough color={baseStyleGuide.silverApproxColor}>
        <Text style={{ padding: 24 }}>₹ 5,232</Text>
      </DiagonalLineThrough>
    </Sample>
    <Sample title="Sticky">
      <div style={{ height: 160, overflow: 'auto', border: '1px solid #ddd' }}>
        <Sticky>
          <Text style={{ padding: 8, backgroundColor: '#fff' }}>Stays in sight</Text>
        </Sticky>
        <div style={{ height: 600 }} />
      </div>
    </Sample>
  </Samples>
);

const router = createMemoryRouter([{ path: '*', element: <Pieces /> }], { initialEntries: ['/workshop'] });

/** What stands ready for desktop pages. */
export default function DesktopPieces() {
  return <RouterProvider router={router} />;
}
