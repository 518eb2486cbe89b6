import RNBridge from 'app/bridge'
import { is_obj, nn_num, ok_any, ok_str } from 'app/utils'
import { isIOS } from 'design-kit'

const contactOf = (record: unknown, name: string, phone: string) =>
  is_obj(record) ? { name: ok_str(record, name), phone: ok_str(record, phone) } : undefined

/** An entry of the phone's address book; undefined if the user selects none. */
export const pickContact = () =>
  isIOS()
    ? new Promise<ReturnType<typeof contactOf>>(resolve =>
        RNBridge.navigateToPageForResult(
          'apply/Contact',
          {},
          null,
          picked => resolve(contactOf(picked, 'recipientFullName', 'recipientPhone')),
          () => resolve(undefined),
        ),
      )
    : RNBridge.nativeBridge({ group: 'contact', id: 'pick' }).then(
        ({ entry }) => contactOf(entry, 'name', 'phone'),
        () => undefined,
      )

/**
 * The phone's last position and its time. Undefined for a coordinate of 0, which means that the host has none. Rejects
 * when the host does.
 */
export async function readPosition() {
  const reply = await RNBridge.nativeBridge({ group: 'location', id: 'get' })
  const read = (field: string) => nn_num(ok_any(reply, `entry.${field}`))
  const place = { latitude: read('latitude'), longitude: read('longitude') }
  return place.latitude && place.longitude ? { place, locateTime: read('locateTime') } : undefined
}
