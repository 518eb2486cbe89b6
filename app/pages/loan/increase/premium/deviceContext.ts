import RNBridge from 'app/bridge'
import { fromJson, is_obj, parseFiniteNumber } from 'app/utils'

function parseBridgeEntry(entry: unknown) {
  const record = fromJson(entry)
  return is_obj(record) ? record : {}
}

const askHost = (group: string, id: string) =>
  RNBridge.nativeBridge({ group, id }).then(
    ({ entry }) => parseBridgeEntry(entry),
    () => parseBridgeEntry(undefined),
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
