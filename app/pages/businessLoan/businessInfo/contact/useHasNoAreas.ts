import { AddressDataService } from 'app/pages/loan/api/addressDataService'
import { useLoad } from 'app/request'
import type { BusinessInfo } from '../record'

/** Some Local Government Areas have no areas, so none is asked for. False until the tree has been searched. */
export function useHasNoAreas({ stateName, areaName, lgaName }: BusinessInfo) {
  const { data = false } = useLoad(
    async () => {
      const states = await AddressDataService.getAddressData()
      const lgas = states.find(state => state.areaName === stateName)?.children
      const lga = lgas?.find(each => each.areaName === areaName)
      return !!lga && !lga.children?.length
    },
    { key: [stateName, areaName], enabled: !!areaName && !lgaName, keepsFresh: true },
  )
  return data && !lgaName
}
