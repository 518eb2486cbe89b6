import { useLoad } from 'app/request'
import { useState } from 'react'
import { type GiftCardCountryData, type GiftCardOperatorData, usableCountries } from './model'
import { queryGiftCardBillerCountries, queryGiftCardBillerDetail } from './service'

/** The chosen biller, its countries, and the amounts of the chosen country; never those of an earlier choice. */
export function useSelection(firstBiller: GiftCardOperatorData | undefined) {
  /** Each turn reads anew, also for the same biller. */
  const [choice, setChoice] = useState<{ turn: number; biller?: GiftCardOperatorData; country?: GiftCardCountryData }>({
    turn: 0,
  })
  const selectBiller = choice.biller ?? firstBiller
  const billerId = selectBiller?.billerId

  const countries = useLoad(
    () => queryGiftCardBillerCountries(billerId).then(({ data }) => usableCountries(data?.countries)),
    { key: [billerId, choice.turn], enabled: !!billerId },
  )
  // With a country of the biller's own record, both requests go out at once.
  const ownCountries = usableCountries(selectBiller?.countries)
  const country = countries.data?.length === 0 ? undefined : (choice.country ?? ownCountries[0] ?? countries.data?.[0])
  const countryCode = country?.countryCode
  const detail = useLoad(() => queryGiftCardBillerDetail({ billerId, countryCode }), {
    key: [billerId, choice.turn, countryCode],
    enabled: !!billerId && !!countryCode,
    // Exchange rates move.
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
