import { useLoad } from 'app/request'
import { decimalToCents } from 'app/utils'
import { useState } from 'react'
import { CROSS_BORDER_INPUT_TYPE, SOURCE_COUNTRY, TARGET_COUNTRY } from './constants'
import { applyCrossBorderQuote } from './quote'
import { type Quote, queryCrossBorderRate } from './service'

const { NONE, SOURCE } = CROSS_BORDER_INPUT_TYPE

interface Typed {
  inputType: CROSS_BORDER_INPUT_TYPE
  text: string
}

const nothing: Typed = { inputType: NONE, text: '' }

/** The back-end's rates, applied to the typed amount. An empty amount has no quote. */
function quoteFor(rates: Quote, { inputType, text }: Typed): Quote {
  if (inputType === NONE) return rates
  const { targetAmount: _target, sourceAmount: _source, feeAmount: _fee, ...bare } = rates
  const amount = decimalToCents(text)
  return applyCrossBorderQuote(bare, { inputType, [inputType === SOURCE ? 'sourceAmount' : 'targetAmount']: amount })
}

export type LiveQuote = ReturnType<typeof useQuote>

/** The quote for the amount that was typed last, at the latest rates. */
export function useQuote() {
  const [typed, setTyped] = useState(nothing)
  // The request layer reports a failure. The previous rates stay valid.
  const {
    data: reply,
    isLoading,
    reload,
  } = useLoad(() =>
    queryCrossBorderRate({ targetCountry: TARGET_COUNTRY, sourceCountry: SOURCE_COUNTRY, inputType: NONE }),
  )
  const rates = reply?.data

  return {
    rateInfo: rates ? quoteFor(rates, typed) : undefined,
    typed,
    loading: isLoading,
    fetchRate: reload,
    typeAmount: (inputType: CROSS_BORDER_INPUT_TYPE, text: string) => setTyped({ inputType, text }),
    clearAmounts: () => setTyped(nothing),
  }
}
