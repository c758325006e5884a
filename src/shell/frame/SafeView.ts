import {makeAutoObservable, observableRef} from 'mobx';
import {maxInsetSize} from '../../config/constants';
import {clearDelay, delay} from '../../core/delay';
import {type InsetEdge, screenInsets} from '../../platform/device/screenInsets';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {type AppTheme, type ColorPalette, newHvcolors} from '../../ui/theme/colors';
import {getTheme, toTopInset} from '../../ui/theme/Vt7Theme';
import {getPage, type Edges as PageEdges} from '../navigation/pageTable';

type Edges = {top: string; bottom: string; left: string; right: string};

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

const sameOnAllSides = (color: string): Edges => ({top: color, bottom: color, left: color, right: color});

/** The colours of the strips around the content. */
export class SafeView {
  safeViewTopColor: string;
  safeViewBottomColor: string;
  safeViewLeftColor: string;
  safeViewRightColor: string;
  prevSafeViewColors: Edges;

  constructor(theme: AppTheme) {
    const {WHITE, TRANSPARENT} = newHvcolors[theme];
    this.safeViewTopColor = WHITE;
    this.safeViewBottomColor = WHITE;
    this.safeViewLeftColor = WHITE;
    this.safeViewRightColor = WHITE;
    this.prevSafeViewColors = sameOnAllSides(TRANSPARENT);
    makeAutoObservable(this, {prevSafeViewColors: observableRef, getSafeViewColors: false}, {autoBind: true});
  }

  getSafeViewColors(state: FrameState) {
    const {top, bottom, left, right} = this.coverColors(state) ?? this.currentColors;
    return {topUsedColor: top, bottomUsedColor: bottom, leftUsedColor: left, rightUsedColor: right};
  }

  setSafeViewColors(colors: Record<'safeViewTopColor' | 'safeViewBottomColor' | 'safeViewLeftColor' | 'safeViewRightColor', string>) {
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

  private get currentColors(): Edges {
    return {top: this.safeViewTopColor, bottom: this.safeViewBottomColor, left: this.safeViewLeftColor, right: this.safeViewRightColor};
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
    const palette = newHvcolors[getTheme().appTheme];
    this.setEdges({top: palette[top], bottom: palette[bottom], left: palette.WHITE, right: palette.WHITE});
  }

  private setEdges({top, bottom, left, right}: Edges) {
    this.setSafeViewColors({safeViewTopColor: top, safeViewBottomColor: bottom, safeViewLeftColor: left, safeViewRightColor: right});
  }
}

const stores: Partial<Record<AppTheme, SafeView>> = {};

/** Each theme keeps colours of its own. */
export const getSafeViewStore = () => {
  const theme = getTheme().appTheme;
  stores[theme] ??= new SafeView(theme);
  return stores[theme];
};

let measured: Partial<Record<InsetEdge, number>> = {};

/** The frame around the screens reports here what the system tells it. */
export const reportMeasuredInsets = (insets: Partial<Record<InsetEdge, number>>) => {
  measured = insets;
};

/** Hands the device's insets to the theme, whose units follow from them. An open keyboard would be measured too. */
export const setSafeAreaInsets = async () => {
  if (getKeyBoardStore().keyBoardheight > 0) return;
  await delay(2000, 'WAIT_TO_SET_INSETS');
  clearDelay('WAIT_TO_SET_INSETS');
  const read = (edge: InsetEdge) => measured[edge] ?? screenInsets.getStaticInset(edge) ?? 0;
  const [top, bottom] = [read('top'), read('bottom')];
  if (top > maxInsetSize || bottom > maxInsetSize) return;
  const theme = getTheme();
  theme.setTopInset(toTopInset(top));
  theme.setBottomInset(bottom);
  theme.setLeftInset(read('left'));
  theme.setRightInset(read('right'));
};
