import { type Guard, isBoolean, parseJson } from '../helpers/json';
import { getValue } from './storedValues';

/** A stored JSON value; the fallback when it is missing, damaged or of another shape. Rejects when storage fails. */
export const getJson = async <Value, Fallback = Value>(
  key: string,
  guard: Guard<Value>,
  fallback: Fallback,
): Promise<Value | Fallback> => parseJson(await getValue(key), guard, fallback);

/** False until `true` has been stored. */
export const getFlag = (key: string): Promise<boolean> => getJson(key, isBoolean, false);
