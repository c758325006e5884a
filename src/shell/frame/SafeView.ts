import {makeAutoObservable, observableRef} from 'mobx';
import {maxInsetSize} from '../../config/constants';
import {delay} from '../../core/delay';
import {type InsetEdge, screenInsets} from '../../platform/device/screenInsets';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import type {ColorName, ColorPalette} from '../../ui/theme/colors';
import {getTheme, toTopInset} from '../../ui/theme/Vt7Theme';
import {getPage, type Edges as PageEdges} from '../navigation/pageTable';

type Edges<Color = string> = Record<'top' | 'bottom' | 'left' | 'right', Color>;

export type FrameState = {
  isSplaceScreen: boolean;
  hasConnection: boolean;
  isAppUnderMaintenance: boolean;
  shouldUpdateApp: boolean;
  isDeviceDateTimeIncorrect: boolean;
  isAppLoading: boolean;
  isAlbumOpened: boolean;
  isWebViewOpened: boolean;
  isTutorialOpened: boolean;
  newHvColors: ColorPalette;
};

const sameOnAllSides = <Color extends string>(color: Color): Edges<Color> => ({top: color, bottom: color, left: color, right: color});

/** The colours of the strips around the content, by name: the theme can change beneath them. */
export class SafeView {
  safeViewTopColor: ColorName = 'WHITE';
  safeViewBottomColor: ColorName = 'WHITE';
  safeViewLeftColor: ColorName = 'WHITE';
  safeViewRightColor: ColorName = 'WHITE';
  prevSafeViewColors: Edges<ColorName> = sameOnAllSides('TRANSPARENT');

  constructor() {
    makeAutoObservable(this, {prevSafeViewColors: observableRef, getSafeViewColors: false}, {autoBind: true});
  }

  getSafeViewColors(state: FrameState) {
    const {top, bottom, left, right} = this.coverColors(state) ?? this.pageColors(state.newHvColors);
    return {topUsedColor: top, bottomUsedColor: bottom, leftUsedColor: left, rightUsedColor: right};
  }

  setSafeViewColors(colors: Record<'safeViewTopColor' | 'safeViewBottomColor' | 'safeViewLeftColor' | 'safeViewRightColor', ColorName>) {
    this.safeViewTopColor = colors.safeViewTopColor;
    this.safeViewBottomColor = colors.safeViewBottomColor;
    this.safeViewLeftColor = colors.safeViewLeftColor;
    this.safeViewRightColor = colors.safeViewRightColor;
  }

  setSafeViewColorsOnPage(page: string) {
    this.prevSafeViewColors = this.currentColors;
    const edges = getPage(page)?.edges;
    if (edges) this.setByName(typeof edges === 'function' ? edges() : edges);
  }

  setSafeViewColorsOnModal(type: string) {
    if (type === 'CONVERSATION_ACTION') this.setByName({top: 'BACKGROUND', bottom: 'WHITE'});
    else if (type === 'CLOSE_CONVERSATION_ACTION') this.setPrevPageEdges();
  }

  setPrevPageEdges() {
    this.setEdges(this.prevSafeViewColors);
  }

  private get currentColors(): Edges<ColorName> {
    return {top: this.safeViewTopColor, bottom: this.safeViewBottomColor, left: this.safeViewLeftColor, right: this.safeViewRightColor};
  }

  private pageColors(palette: ColorPalette): Edges {
    const {top, bottom, left, right} = this.currentColors;
    return {top: palette[top], bottom: palette[bottom], left: palette[left], right: palette[right]};
  }

  /** What covers the whole screen decides first. */
  private coverColors(state: FrameState): Edges | undefined {
    const {WHITE, PURPLE, LIGHT_PURPLE, OPACITY} = state.newHvColors;
    const isGateShown = !state.hasConnection || state.isAppUnderMaintenance || state.shouldUpdateApp || state.isDeviceDateTimeIncorrect;
    if (isGateShown) return sameOnAllSides(WHITE);
    if (state.isSplaceScreen) return sameOnAllSides(PURPLE);
    if (state.isAppLoading) return sameOnAllSides(OPACITY.BLACK);
    if (state.isAlbumOpened || state.isWebViewOpened) return sameOnAllSides(WHITE);
    if (state.isTutorialOpened) return {...sameOnAllSides(WHITE), top: LIGHT_PURPLE};
    return undefined;
  }

  private setByName({top, bottom}: PageEdges) {
    this.setEdges({top, bottom, left: 'WHITE', right: 'WHITE'});
  }

  private setEdges({top, bottom, left, right}: Edges<ColorName>) {
    this.setSafeViewColors({safeViewTopColor: top, safeViewBottomColor: bottom, safeViewLeftColor: left, safeViewRightColor: right});
  }
}

let store: SafeView | undefined;
export const getSafeViewStore = () => (store ??= new SafeView());

let measured: Partial<Record<InsetEdge, number>> = {};

/** The frame around the screens reports here what the system tells it. */
export const reportMeasuredInsets = (insets: Partial<Record<InsetEdge, number>>) => {
  measured = insets;
};

/** Hands the device's insets to the theme, whose units follow from them. An open keyboard would be measured too. */
export const setSafeAreaInsets = async () => {
  if (getKeyBoardStore().keyBoardheight > 0) return;
  await delay(2000, 'WAIT_TO_SET_INSETS');
  const read = (edge: InsetEdge) => measured[edge] ?? screenInsets.getStaticInset(edge) ?? 0;
  const [top, bottom] = [read('top'), read('bottom')];
  if (top > maxInsetSize || bottom > maxInsetSize) return;
  const theme = getTheme();
  theme.setTopInset(toTopInset(top));
  theme.setBottomInset(bottom);
  theme.setLeftInset(read('left'));
  theme.setRightInset(read('right'));
};
