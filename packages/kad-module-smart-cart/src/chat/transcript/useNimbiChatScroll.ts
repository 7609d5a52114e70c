import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

const ANCHOR_OFFSET = 8;
const NEAR_BOTTOM = 80;

/** Holds the anchored question at the top while its answer grows; without one, follows the end of the chat. */
export function useNimbiChatScroll(anchorMessageId: string | undefined) {
  const scrollRef = useRef<ScrollView>(null);
  const isNearBottom = useRef(true);
  const lastOffset = useRef(0);
  const [viewportHeight, setViewportHeight] = useState(0);
  const [positions, setPositions] = useState<Partial<Record<string, number>>>({});

  const position = anchorMessageId ? positions[anchorMessageId] : undefined;
  const anchorY = position === undefined ? undefined : Math.max(0, position - ANCHOR_OFFSET);

  useEffect(() => {
    if (anchorY === undefined) return;
    // Twice, because the room below the question may be laid out only with the second frame.
    const scroll = () => scrollRef.current?.scrollTo({ y: anchorY });
    let frame = requestAnimationFrame(() => {
      scroll();
      frame = requestAnimationFrame(scroll);
    });
    return () => cancelAnimationFrame(frame);
  }, [anchorY]);

  useEffect(() => {
    if (anchorMessageId) return;
    isNearBottom.current = true;
    requestAnimationFrame(() => scrollRef.current?.scrollToEnd({ animated: false }));
  }, [anchorMessageId]);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    if (contentSize.height - contentOffset.y - layoutMeasurement.height <= NEAR_BOTTOM) isNearBottom.current = true;
    // Only the customer scrolls up: content that has grown since the last scroll does not end the following.
    else if (contentOffset.y < lastOffset.current) isNearBottom.current = false;
    lastOffset.current = contentOffset.y;
  }

  function followEnd() {
    if (anchorMessageId || !isNearBottom.current) return;
    requestAnimationFrame(() => scrollRef.current?.scrollToEnd({ animated: false }));
  }

  return {
    scrollRef,
    /** With this much content the anchored question can reach the top, however short its answer is. */
    minContentHeight: anchorY === undefined ? undefined : anchorY + viewportHeight,
    handleScroll,
    handleContentSizeChange: followEnd,
    handleScrollLayout({ nativeEvent }: LayoutChangeEvent) {
      setViewportHeight(nativeEvent.layout.height);
      followEnd();
    },
    handleUserMessageLayout: (id: string, y: number) => setPositions((known) => ({ ...known, [id]: y })),
  };
}
