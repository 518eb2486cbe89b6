/*
 * Shows how the audit of a screen warranty order came out. The order number from the route goes to
 * `obtainResultModel`, whose model feeds both the result page and the note with the auditor's
 * reason. If the load fails, a retry takes the place of that note.
 */
import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { FormCard, TransResultPage, useTransResult } from 'app/components/savings'
import { onAutoCheckKey } from 'app/utils'
import { Text } from 'design-kit'
import { logView } from '../analytics'
import { AUDIT, obtainResultModel, type WarrantyResult } from './resultModel'

export default function ScreenAuditResult({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { orderId?: string } }
}) {
  // Falls back to an empty text, so the model and the event get a string in every case.
  const orderId = onAutoCheckKey('orderId', route.params) ?? ''
  // `data` is optional, so the model must be buildable without a record.
  const result = useTransResult((data?: WarrantyResult) => obtainResultModel(AUDIT, orderId, data, navigation), {
    onRead: () => logView('event_type', { screen_name: 'Insurance_BuyScreenResult' }, `orderId=${orderId}`),
  })

  // Without a reason from the audit, the note asks for a clean photo instead.
  const note = (
    <FormCard backgroundColor="colorBackgroundGray" gap="spacingX6">
      <Text variant="fontT3" color="colorTextNormal">
        Auditor reviewer:
      </Text>
      <Text variant="fontT3" color="colorTextNormal">
        {result.model.auditReason || 'Please share a clean photo with your phone and the IMEI'}
      </Text>
    </FormCard>
  )

  return (
    <TransResultPage
      isStacked
      showsWithoutRecord
      navigation={navigation}
      result={result}
      underRows={result.load.hasFailed ? <LoadFailed onRetry={result.load.reload} /> : note}
    />
  )
}
