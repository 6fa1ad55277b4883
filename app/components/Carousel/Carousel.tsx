import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { animationDriver } from '@/platform/animationDriver';
import { PageDots } from './PageDots';

export interface CarouselHandle {
  show(index: number): void;
}

interface CarouselProps<Item> {
  /** For a screen that leads to pages by other ways than a swipe. */
  ref?: Ref<CarouselHandle>;
  /** What a screen reader calls it. */
  label: string;
  items: Item[];
  keyOf: (item: Item) => string;
  /** Fills a page, which is as wide as the carousel. Only the current page and its neighbours are drawn. */
  renderItem: (item: Item, index: number) => ReactNode;
  /** Another page has come into the middle. */
  onPage?: (index: number) => void;
  /** How much can be seen of the neighbours, which are a little smaller. */
  peek?: number;
  /** The first page follows the last one. */
  loops?: boolean;
  /** Milliseconds for each page: it moves on by itself, and cannot be swiped. */
  playsEvery?: number;
  dots?: 'filled' | 'outlined' | 'none';
  /** Of the pages: their height, for example. */
  style?: StyleProp<ViewStyle>;
}

const NEIGHBOUR_SCALE = 0.9;
/** Between a page and what can be seen of its neighbours. */
const GAP = 8;

/** Pages to swipe through, with a dot for each. */
export function Carousel<Item>({
  ref,
  label,
  items,
  keyOf,
  renderItem,
  onPage,
  peek = 0,
  loops = false,
  playsEvery,
  dots = 'filled',
  style,
}: CarouselProps<Item>) {
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [current, setCurrent] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const scroll = useRef<ScrollView>(null);
  const count = items.length;
  // Whoever swipes on from the last page meets a copy of the first one, and is then taken to the first one itself.
  const copies = loops && count > 1 ? 1 : 0;
  const places = Array.from({ length: count + 2 * copies }, (_, place) => (place - copies + count) % count);

  const show = (index: number, animated: boolean) =>
    scroll.current?.scrollTo({ x: (index + copies) * width, animated });
  useImperativeHandle(ref, () => ({ show: (index) => show(index, true) }));

  const onScroll = ({
    nativeEvent: { contentOffset, layoutMeasurement },
  }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // In a browser, the end of a swipe may be told when another screen lies over it.
    if (!layoutMeasurement.width) return;
    const place = contentOffset.x / width;
    const index = places[Math.round(place)];
    if (index === undefined) return;
    const isCopy = Math.round(place) !== index + copies;
    if (isCopy && Math.abs(place - Math.round(place)) * width < 1) show(index, false);
    if (index === current) return;
    setCurrent(index);
    onPage?.(index);
  };

  const moveOn = useEffectEvent(() => show(current + 1 < count + copies ? current + 1 : 0, true));
  useEffect(() => {
    if (!playsEvery) return;
    const timer = setInterval(() => moveOn(), playsEvery);
    return () => clearInterval(timer);
  }, [playsEvery]);

  const isNear = (index: number) => {
    const distance = Math.abs(index - current);
    return distance <= 1 || (copies > 0 && distance === count - 1);
  };
  return (
    // Without a width it lies under another screen: it keeps its own, and so its place.
    <View onLayout={({ nativeEvent }) => setWidth((last) => nativeEvent.layout.width || last)}>
      <Animated.ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        scrollEnabled={!playsEvery}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          ...animationDriver,
          listener: onScroll,
        })}
        // When it first has its width, and when the window gets another one.
        onContentSizeChange={() => show(current, false)}
        accessibilityLabel={label}
        // The arrow keys move what has the focus.
        tabIndex={0}
        style={style}
      >
        {places.map((index, place) => {
          const isCopy = place !== index + copies;
          return (
            <Animated.View
              key={isCopy ? `copy at ${place}` : keyOf(items[index]!)}
              aria-hidden={isCopy}
              style={[{ width }, peek > 0 && peeking(offset, place * width, width, peek)]}
            >
              {isNear(index) && renderItem(items[index]!, index)}
            </Animated.View>
          );
        })}
      </Animated.ScrollView>
      {dots !== 'none' && count > 1 && (
        <PageDots
          label={label}
          count={count}
          current={current}
          onSelect={(index) => show(index, true)}
          outlined={dots === 'outlined'}
        />
      )}
    </View>
  );
}

/** A page beside the middle is smaller, and stands so close that its edge can be seen. */
function peeking(offset: Animated.Value, middle: number, width: number, peek: number) {
  const paddingHorizontal = peek + GAP;
  const shift = peek + paddingHorizontal * NEIGHBOUR_SCALE + ((1 - NEIGHBOUR_SCALE) / 2) * width;
  const follow = (outputRange: number[]) =>
    offset.interpolate({
      inputRange: [middle - width, middle, middle + width],
      outputRange,
      extrapolate: 'clamp',
    });
  return {
    paddingHorizontal,
    transform: [
      { translateX: follow([-shift, 0, shift]) },
      { scale: follow([NEIGHBOUR_SCALE, 1, NEIGHBOUR_SCALE]) },
    ],
  };
}
