import {observable, runInAction} from 'mobx';
import {createContext, type ReactNode, useContext, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {withLiteObserver} from '../../ui/theme/observers';

/** Covers what lies beneath the caller's layer. Returns the way to uncover it. */
type CoverBeneath = () => () => void;

const Layer = createContext<CoverBeneath>(() => () => {});

/** Its `value` is called whenever a cover comes, and what it returns when that cover goes. */
export const CoverWatch = Layer.Provider;

/** For as long as the caller is there, a screen reader doesn't get beneath its layer. */
export const useCover = () => {
  const coverBeneath = useContext(Layer);
  useEffect(() => coverBeneath(), [coverBeneath]);
};

type Props = {place: number; covers: number[]; children: ReactNode};

const OneLayer = withLiteObserver<Props>(function OneLayer({place, covers, children}) {
  const coverOuter = useContext(Layer);
  const [coverBeneath] = useState<CoverBeneath>(() => () => {
    const uncoverOuter = coverOuter();
    runInAction(() => covers.push(place));
    return () => {
      uncoverOuter();
      runInAction(() => covers.splice(covers.indexOf(place), 1));
    };
  });
  const isCovered = covers.some(cover => cover > place);
  return (
    <View
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
      // Otherwise the system takes everything out and in again whenever a cover comes or goes.
      collapsable={false}
      // A browser goes by the cover's own "aria-modal", which phones leave to themselves.
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      accessibilityElementsHidden={isCovered}
    >
      <Layer.Provider value={coverBeneath}>{children}</Layer.Provider>
    </View>
  );
});

/** What can cover each other, the later on top. */
export const Layers = ({children}: {children: ReactNode[]}) => {
  const [covers] = useState(() => observable.array<number>());
  return children.map((layer, place) => (
    <OneLayer key={place} place={place} covers={covers}>
      {layer}
    </OneLayer>
  ));
};
