/*
 * Turns route params into tabs of agreements and loads the text of the selected one. The params
 * carry two parallel lists, titles and agreement types, and the selected index picks from both.
 * The type goes into the request, and the markup that comes back goes to the web view. For card
 * terms the markup first gets links, and a press on one comes back to `openLink`.
 */
import RNBridge, { getMemberId, type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { currentWebHost, Loan_Credit_WebHost } from 'app/bridge/environment'
import { useHostLoader } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { EmptyNote, LoadFailed, Page } from 'app/components'
import { AgreementType, LOAN_PRODUCT } from 'app/constants'
import { useLoad } from 'app/request'
import { isFastClick, ok_str } from 'app/utils'
import { useState } from 'react'
import { getUserAgreement } from '../service'
import { AgreementWebView, CommonTabs } from './components/document'
import { AGREEMENT_LINK, injectAgreementLinks } from './html'
import { type AgreementParams, areCardTerms, decoded, requestOf, safeParseArray } from './model'

const openVeltoCreditProtocol = (path: string) => pageToWebView(currentWebHost(Loan_Credit_WebHost) + path)

/** Agreements that the back-end writes out for the member, one on each tab. */
export default function AgreementCommonPage({
  navigation,
  route: { params = {} },
}: {
  navigation: Navigation
  route: { params?: AgreementParams }
}) {
  // A missing or non-numeric param gives NaN, which falls back to 0, while "2" from a host link
  // becomes 2.
  const [index, setIndex] = useState(Number(params.selectedTabIndex) || 0)
  const tabs = safeParseArray(params.tabTitles)
  const types = safeParseArray(params.agreementTypes)
  // An index beyond the list gives an empty type. That disables the request, so the page ends at
  // "Not Found" instead of asking for nothing.
  const type = types[index] ?? ''

  const agreement = useLoad(() => getUserAgreement({ ...requestOf(type, params), cid: getMemberId() }), {
    key: index,
    enabled: !!type,
    onFailure: error =>
      RNBridge.logEvent('queryAgreementContentError', { cause: ok_str(error, 'message') || 'Unknown Error' }),
  })
  const content = type && agreement.data?.data?.contractContent
  const hasLinks = areCardTerms(types, params.loanProduct)
  useHostLoader(agreement.isLoading)

  const onBack = () => RNBridge.pop(navigation)
  useBackHandler(navigation, onBack)

  // The web view passes on the whole address, which has to equal one of the constants. Another
  // address under the same scheme does nothing.
  function openLink(link: string) {
    if (isFastClick()) return
    if (link === AGREEMENT_LINK.BANK_TERMS) openVeltoCreditProtocol('protocol/debit-card/velto-bank-tc')
    else if (link === AGREEMENT_LINK.PRIVACY) openVeltoCreditProtocol('protocol/debit-card/velto-privacy-policy')
    else if (link === AGREEMENT_LINK.MANDATE) {
      // No `tabTitles` are passed, so the heading has to come from `showTitle` and `title`. The
      // single type is not the terms type, so `areCardTerms` is false for these params.
      navigation.navigate('AgreementCommonPageV2', {
        loanProduct: LOAN_PRODUCT.KOVALO_CARD,
        showTitle: true,
        title: 'AUTOMATIC DEBIT MANDATE',
        agreementTypes: [AgreementType.DEDUCTION_AGREEMENT],
      })
    }
  }

  // A host link sends the flag as text and the app as a boolean, and `String` lets both true and
  // 'true' match. Without the flag, the heading follows the selected tab.
  const title = String(params.showTitle) === 'true' ? decoded(params.title) : (tabs[index] ?? '')
  return (
    <Page statusBar={{ translucent: false }} title={title} onBack={onBack}>
      <CommonTabs tabs={tabs} index={index} onTabSelected={setIndex} />
      {!!content && (
        <AgreementWebView
          key={index}
          html={hasLinks ? injectAgreementLinks(content) : content}
          onLinkPress={hasLinks ? openLink : undefined}
        />
      )}
      {agreement.hasFailed && <LoadFailed onRetry={agreement.reload} />}
      {!content && !agreement.isLoading && !agreement.hasFailed && (
        <EmptyNote text="Not Found" pictureSize={140} flex={1} />
      )}
    </Page>
  )
}
