import {routeTable} from '../../../dev-server/routeTable';
import {privateEndpoints} from './PrivateAPIAdapter';
import {publicEndpoints} from './PublicAPIAdapter';

const routesOf = (endpoints: Record<string, {route: string}>) => Object.values(endpoints).map(({route}) => route);
const served = (isPrivate: boolean) => Object.keys(routeTable).filter(route => !!routeTable[route]?.isPrivate === isPrivate);

test('the development server serves exactly the routes that the application calls', () => {
  expect(served(false).sort()).toEqual(routesOf(publicEndpoints).sort());
  expect(served(true).sort()).toEqual(routesOf(privateEndpoints).sort());
});
