import {observer} from 'mobx-react-lite';
import {type ComponentType, createContext, type FunctionComponent, type ReactNode, useContext} from 'react';
import type {ThemeData} from './ThemeData';
import {getTheme} from './Vt7Theme';

const ThemeContext = createContext<ThemeData | undefined>(undefined);

/** For what is drawn outside the provider. */
let defaultTheme: ThemeData | undefined;
const getDefaultTheme = () => (defaultTheme ??= getTheme().getThemeData);

export const ThemeProvider = ({children, themeValue}: {children: ReactNode; themeValue: ThemeData}) => (
  <ThemeContext.Provider value={themeValue}>{children}</ThemeContext.Provider>
);

export type Themed<Props> = Props & {theme: ThemeData};

const nameOf = (component: {displayName?: string; name?: string}) => component.displayName || component.name || 'Component';

/** Redraws when a store value changes that the last drawing read. */
export const withLiteObserver = <Props extends object = object>(component: FunctionComponent<Props>): FunctionComponent<Props> =>
  observer(component);

/** Hands over the current theme as `theme`. */
export const withTheme = <Props extends object = object>(component: ComponentType<Themed<Props>>): FunctionComponent<Props> => {
  const Component = component as ComponentType<object>;
  const WithTheme = (props: Props) => {
    const theme = useContext(ThemeContext) ?? getDefaultTheme();
    return <Component {...props} theme={theme} />;
  };
  WithTheme.displayName = `WithTheme(${nameOf(component)})`;
  return WithTheme;
};

export const withLiteObserverAndTheme = <Props extends object = object>(
  component: FunctionComponent<Themed<Props>>,
): FunctionComponent<Props> => withTheme<Props>(observer(component) as ComponentType<Themed<Props>>);
