import {type ComponentProps, useRef} from 'react';
import {type GestureResponderEvent, View, type ViewProps} from 'react-native';
import type {PullToRefresh as Control} from './PullToRefresh';

const FAR_ENOUGH = 80;

/** The list that is being pulled, from where, and how far. */
type Pull = {list: HTMLElement; from: number; by: number};

/** A browser has no such control of its own. The list follows the finger half the way. */
export const PullToRefresh: typeof Control = ({onRefresh, ...rest}: ComponentProps<typeof Control> & ViewProps) => {
  const pull = useRef<Pull>(undefined);

  const begin = ({currentTarget, nativeEvent}: GestureResponderEvent) => {
    const list = (currentTarget as unknown as HTMLElement).firstElementChild as HTMLElement | null;
    pull.current = list && list.scrollTop <= 0 ? {list, from: nativeEvent.touches[0]?.pageY ?? 0, by: 0} : undefined;
  };
  const follow = ({nativeEvent}: GestureResponderEvent) => {
    const {current} = pull;
    if (!current) return;
    current.by = current.list.scrollTop > 0 ? 0 : Math.max((nativeEvent.touches[0]?.pageY ?? 0) - current.from, 0);
    current.list.style.transform = current.by ? `translateY(${Math.min(current.by, 2 * FAR_ENOUGH) / 2}px)` : '';
  };
  const end = () => {
    const {current} = pull;
    pull.current = undefined;
    if (!current) return;
    current.list.style.transform = '';
    if (current.by >= FAR_ENOUGH) void onRefresh();
  };
  return <View {...rest} onTouchStart={begin} onTouchMove={follow} onTouchEnd={end} onTouchCancel={end} />;
};
