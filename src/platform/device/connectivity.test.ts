import type {ListenToConnectivity} from './connectivity';

type State = {type: string; isConnected: boolean | null};

let mockTell: (state: State) => void = () => {};
jest.mock('@react-native-community/netinfo', () => ({
  NetInfoStateType: {unknown: 'unknown'},
  configure: () => {},
  addEventListener: (onState: typeof mockTell) => {
    mockTell = onState;
  },
}));

// The name without its ending is the browser's twin here.
const {listenToConnectivity} = require('./connectivity.ts') as {listenToConnectivity: ListenToConnectivity};

test('a phone that does not know its connection yet reports nothing: its first state would pass for a return', () => {
  const reports: boolean[] = [];
  listenToConnectivity(isConnected => reports.push(isConnected));
  const states = [
    {type: 'unknown', isConnected: false},
    {type: 'wifi', isConnected: true},
    {type: 'none', isConnected: false},
  ];
  for (const state of states) mockTell(state);
  expect(reports).toEqual([true, false]);
});
