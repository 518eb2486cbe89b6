import { useLoad } from 'app/request'
import { useState } from 'react'
import { type GiftCardCountryData, type GiftCardOperatorData, usableCountries } from './model'
import { queryGiftCardBillerCountries, queryGiftCardBillerDetail } from './service'

/**
 * The selected biller, its countries, and the amounts of the selected country. Never mixes them with an earlier
 * selection.
 */
export function useSelection(firstBiller: GiftCardOperatorData | undefined) {
  /** Each selection loads again, even of the same biller. */
  const [choice, setChoice] = useState<{ turn: number; biller?: GiftCardOperatorData; country?: GiftCardCountryData }>({
    turn: 0,
  })
  const selectBiller = choice.biller ?? firstBiller
  const billerId = selectBiller?.billerId

  const countries = useLoad(
    () => queryGiftCardBillerCountries(billerId).then(({ data }) => usableCountries(data?.countries)),
    { key: [billerId, choice.turn], enabled: !!billerId },
  )
  // If the biller's own record has a country, both requests are sent at once.
  const ownCountries = usableCountries(selectBiller?.countries)
  const country = countries.data?.length === 0 ? undefined : (choice.country ?? ownCountries[0] ?? countries.data?.[0])
  const countryCode = country?.countryCode
  const detail = useLoad(() => queryGiftCardBillerDetail({ billerId, countryCode }), {
    key: [billerId, choice.turn, countryCode],
    enabled: !!billerId && !!countryCode,
    // Exchange rates change.
    keepsFresh: true,
  })

  return {
    selectBiller,
    countries: countries.data ?? ownCountries,
    selectCountry: country && { ...country, ...detail.data?.data },
    isLoading: countries.isLoading || detail.isLoading,
    hasFailed: detail.hasFailed || (countries.hasFailed && !country),
    retry() {
      if (countries.hasFailed) void countries.reload()
      if (detail.hasFailed) void detail.reload()
    },
    applyBiller(biller: GiftCardOperatorData) {
      if (biller.billerId) setChoice(({ turn }) => ({ turn: turn + 1, biller }))
    },
    handleSelectCountry: (picked: GiftCardCountryData) => setChoice(before => ({ ...before, country: picked })),
  }
}
