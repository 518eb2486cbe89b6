import RNBridge from 'app/bridge'
import { is_obj, type Json, parseFiniteNumber } from 'app/utils'

const askHost = (group: string, id: string): Promise<Json> =>
  RNBridge.nativeBridge({ group, id }).then(
    ({ entry }) => (is_obj(entry) ? entry : {}),
    () => ({}),
  )

/** The data about the phone for an order. Never rejects: data that the host does not return is left out. */
export async function collectDeviceContext(increaseOrderNo: string) {
  const {
    latitude: knownLatitude,
    longitude: knownLongitude,
    ...device
  } = await askHost('businessLoan', 'getDeviceInfo')
  const position = await askHost('location', 'get')
  const latitude = parseFiniteNumber(position.latitude) ?? parseFiniteNumber(knownLatitude)
  const longitude = parseFiniteNumber(position.longitude) ?? parseFiniteNumber(knownLongitude)
  const hasLatitude = latitude !== undefined
  const hasLongitude = longitude !== undefined
  return {
    collectBody: {
      ...device,
      increaseOrderNo,
      deviceType: 1,
      ...(hasLatitude && { latitude }),
      ...(hasLongitude && { longitude }),
    },
    routeBody: {
      increaseOrderNo,
      ...(hasLatitude && { applicationLatitude: latitude }),
      ...(hasLongitude && { applicationLongitude: longitude }),
    },
  }
}
