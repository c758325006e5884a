import type {ErrorName} from './errorNumbers';
import {type Body, count, Refusal} from './route';

/** One page, newest first. Without marks it is the first one, otherwise what lies outside the marks of the rows already held. */
export const takePage = <Row>(rows: Row[], mark: (row: Row) => number, body: Body, atTheEnd: ErrorName) => {
  const limit = count(body.limit) || 20;
  const {newest, oldest} = {newest: count(body.latestID), oldest: count(body.oldestID)};
  const isFirst = count(body.offset) === 0 || newest === 0 || oldest === 0;
  const left = rows.filter(row => isFirst || mark(row) > newest || mark(row) < oldest).sort((one, other) => mark(other) - mark(one));
  if (left.length === 0) throw new Refusal(atTheEnd);
  return {rows: left.slice(0, limit), hasMore: left.length > limit};
};
