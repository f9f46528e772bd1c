import type { Marked } from '../core/markRows';
import { ApiClient } from '../server/ApiClient';

type RecordType = new (json: unknown) => Marked;

/** The call of the match lists that stand under one path; some take an id. Null when the server refuses. */
export const matchLists =
  <T extends RecordType>(path: string, Type: T) =>
  async (name: string, known: readonly InstanceType<T>[] = [], id?: string) => {
    const reply = await ApiClient.post(`${path}/${name}`, { params: id === undefined ? undefined : { id }, known });
    return reply.list(Type, known);
  };
