/*
 * Sends an application's position, device details and media counts to the back-end, each call
 * waiting for the one before, so a failure stops the rest. The position comes from the caller,
 * else from the host, else from the device reply itself. Whatever goes wrong on the way is
 * reported through handleError and rethrown as an Error with a text.
 */
import BridgeClient from 'app/bridge/client'
import { syncDeviceInfo, syncLocationInfo, syncMediaInfo } from '../../api/applicationService'
import { textOf } from '../errors'
import { getDeviceInfo, getMediaInfo } from '../route'
import { BaseService } from './BaseService'
import { type Coordinates, normalizePair } from './coordinates'

type Located = Partial<Record<keyof Coordinates, unknown>>

/** Sends the phone's location and its data to the back-end. */
export class DataSyncService extends BaseService {
  readonly serviceName = 'DataSyncService'

  /** Without a location it asks the host for one. If there is still none, it sends nothing and rejects. */
  async execute(location?: Coordinates) {
    try {
      await this.upload(location ?? (await this.fetchLocationFromBridge()))
    } catch (failure) {
      const error = new Error(textOf(failure) || 'DataSyncService Error')
      this.handleError('DataSyncService execute error>>>', error)
      throw error
    }
  }

  private async upload(known?: Coordinates) {
    const { type, loanProduct: scenes } = this.creditInfo
    const { applyId } = this.dataResult.applyResult
    const reply = await getDeviceInfo(applyId, scenes, known?.latitude ?? '', known?.longitude ?? '', type)
    const device: Located = JSON.parse(reply?.entry ?? '')
    // A known location wins. Otherwise the device reply may still hold a usable pair, so the run
    // fails only when all sources are empty.
    const location = known ?? normalizePair(device.latitude, device.longitude)
    if (!location) throw new Error('Latitude or longitude is null')

    await syncLocationInfo({ applyId, scenes, ...location })
    const { latitude, longitude } = location
    // The chosen location replaces the reply's own coordinates and goes out as numbers here, while
    // syncLocationInfo gets texts: '6.5' becomes 6.5.
    await syncDeviceInfo({ ...device, latitude: Number(latitude), longitude: Number(longitude) })
    const { pictNum, videoNum } = JSON.parse((await getMediaInfo())?.entry ?? '')
    await syncMediaInfo({ applyId, scenes, pictNum, videoNum })
  }

  private async fetchLocationFromBridge() {
    try {
      const { latitude, longitude } = ((await BridgeClient.getLocation()).entry ?? {}) as Located
      return normalizePair(latitude, longitude)
    } catch {
      // A host that fails counts as one without a location, which leaves upload its last source.
      return undefined
    }
  }
}
