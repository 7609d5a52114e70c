import { type Action, action } from 'easy-peasy';

/** A record that the package keeps as a service sent it, and whose fields nothing here reads. */
export type ServiceRecord = Record<string, unknown>;

/** Makes the many actions of a slice that only put their payload into one field of its data. */
export function settersOf<Slice extends { data: object }>() {
  return <Field extends keyof Slice['data']>(field: Field): Action<Slice, Slice['data'][Field]> =>
    action((slice, value) => {
      const data: Slice['data'] = (slice as Slice).data;
      data[field] = value;
    });
}
