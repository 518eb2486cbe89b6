/*
 * Runs the loan preference form: it loads the settings of a scenario, lays the merchant's entries
 * over the values on record, and starts the application. The merged form is derived on each render
 * and feeds the fields, the list of missing choices and the request alike. The page around it
 * triggers the confirmation through the ref and learns through a callback whether that is
 * possible. A confirmation first checks the choices, then asks for the location, and only then
 * sends the request.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { LOAN_PRODUCT } from 'app/constants'
import { toastFailure } from 'app/request'
import { type useFormScroll, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { Box, px, useTheme } from 'design-kit'
import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { ActivityIndicator, Keyboard, StyleSheet } from 'react-native'
import { type LocationError, locationFailureText, useBusinessLoanRoute, useGetLocation } from '../../route'
import { COMPONENT_DISPLAY_NAMES } from '../../route/purposeForm'
import { CHANNEL_ENUM } from '../../shared/channels'
import { handleCreditAlreadyApprovedRedirect } from '../../shared/dialogs'
import { isValidExpectedCreditLimit } from '../nairaAmount'
import {
  buildPreference,
  canBeFilledIn,
  type FormState,
  formOnRecord,
  missingChoices,
  type PreferenceRoute,
  resolveChannel,
} from './model'
import { FieldType, getScenarioConfig, type ScenarioConfig } from './scenarios'
import { useApiAdapter } from './settings'
import { UiAdapter } from './UiAdapter'

/**
 * Missing choices do not disable the button; they are pointed out after a press. Only unloaded
 * settings or an invalid amount disable it.
 */
export interface ActionState {
  disabled: boolean
  loading: boolean
}

export interface PreferenceFormHandle {
  triggerConfirm: () => void
}

/** By field key. */
interface AdapterProps extends Partial<Pick<ReturnType<typeof useFormScroll<string>>, 'at' | 'passes'>> {
  ref?: Ref<PreferenceFormHandle>
  scenarioId: string
  navigation: Navigation
  route: PreferenceRoute
  onActionStateChange?: (state: ActionState) => void
}

/**
 * Used until the settings can fill the choices. The input fields stay on the page meanwhile, so
 * the merchant can already type.
 */
const withoutChoices = (config: ScenarioConfig): ScenarioConfig => ({
  ...config,
  ui: { ...config.ui, fields: config.ui.fields.filter(({ type }) => type === FieldType.INPUT) },
})

/** Opens the credit of a merchant who already has it. */
function answerFailedStart(error: unknown, navigation: Navigation) {
  // A true result means that the error has been dealt with, so no message follows.
  if (handleCreditAlreadyApprovedRedirect(error, navigation)) return
  toastFailure(error, 'Your application could not be started. Please try again.', RNBridge.showLongToast)
}

/** Combines a scenario, its settings and the merchant's entries, and starts the application with them. */
export function IncreaseLoanPurposeAdapter(props: AdapterProps) {
  const { ref, scenarioId, navigation, route, onActionStateChange, at, passes } = props
  const { colors } = useTheme()
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const isOpen = useIsOpen()
  const { getCurrentLocation } = useGetLocation()
  const { requestAndHandleRoute } = useBusinessLoanRoute()
  // Holds only what the merchant has changed, by form field. Values on record are not copied into
  // it.
  const [entries, setEntries] = useState<FormState>({})
  // Keeps the fields free of errors until the first confirmation. After that, each error
  // disappears as soon as its choice is made, because `missing` is derived anew.
  const [hasTried, setHasTried] = useState(false)

  const config = getScenarioConfig(scenarioId)
  const channelEnum = resolveChannel(route)
  const settings = useApiAdapter(config, { creditReassessment: channelEnum === CHANNEL_ENUM.CREDIT_REASSESSMENT })
  // Finished loading is not enough: the settings must also allow the form to be filled in.
  // Otherwise the retry view appears.
  const isLoaded = !settings.loading && canBeFilledIn(config, settings)
  // The entries come last and win. Settings that arrive late therefore fill the untouched fields
  // and leave typed values alone.
  const form = { ...formOnRecord(config, settings), ...entries }
  const missing = missingChoices(config, settings, form)
  const disabled = !isLoaded || !isValidExpectedCreditLimit(form.loanAmount)

  // The page's button depends on this report, so it runs after the first render and after each
  // change of either flag.
  useEffect(() => onActionStateChange?.({ disabled, loading: isRunning }), [disabled, isRunning, onActionStateChange])

  // The amount is stored as its text, every other field as the index of the chosen option. A key
  // that is not in the scenario is ignored.
  function enter(key: string, index: number, value?: string | null) {
    const field = config.ui.fields.find(field => field.key === key)
    if (field) setEntries(before => ({ ...before, [field.formField]: key === 'loanAmount' ? value : index }))
  }

  async function start() {
    // On failure the handler shows a message and returns nothing, so `place` is undefined and the
    // start ends quietly. The application is not sent without a location.
    const place = await getCurrentLocation().catch((error: LocationError) =>
      RNBridge.showLongToast(locationFailureText(error)),
    )
    if (!place) return
    // Stops here if the merchant has left meanwhile.
    await pause(0)
    await requestAndHandleRoute({
      ...buildPreference(config, settings, form),
      // A reassessment is a new application: the page only knows the one of the approved credit.
      applyId: channelEnum === CHANNEL_ENUM.CREDIT_REASSESSMENT ? undefined : route.params?.applyId,
      product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
      channelEnum,
      applicationLatitude: place.latitude,
      applicationLongitude: place.longitude,
      navigation,
    })
  }

  // Has no dependency list, so the handle is renewed on each render and uses the current form and
  // its missing choices.
  useImperativeHandle(ref, () => ({
    triggerConfirm() {
      // The handle can be called without the button, so the condition is checked again here.
      if (disabled) return
      Keyboard.dismiss()
      setHasTried(true)
      // Gets an object such as { someKey: true } with one entry per missing choice, and an empty
      // object when nothing is missing.
      passes?.(Object.fromEntries(missing.map(({ key }) => [key, true])))
      // Failures of the request arrive here. They are ignored once the page is no longer open, as
      // a message or a redirect would then hit another page.
      if (missing.length === 0) run(start).catch(error => isOpen.current && answerFailedStart(error, navigation))
    },
  }))

  return (
    // Do not allow changes while the application starts.
    <Box style={isRunning && styles.locked}>
      <UiAdapter
        config={isLoaded ? config : withoutChoices(config)}
        apiData={isLoaded ? settings : { ...settings, showPreferredVerification: false }}
        formState={form}
        errorState={Object.fromEntries(missing.map(({ errorField }) => [errorField, hasTried]))}
        fieldRef={at}
        onFieldSelect={enter}
        onPreferredVerificationSelect={({ code }) =>
          setEntries(before => ({ ...before, preferredVerificationMethod: code }))
        }
      />
      {settings.loading && <ActivityIndicator color={colors.colorPrimary} style={styles.below} />}
      {!settings.loading && !isLoaded && <LoadFailed onRetry={settings.refetch} style={styles.below} />}
    </Box>
  )
}

export default IncreaseLoanPurposeAdapter

/** Starts with a new form for each application, node and scenario. */
export function IncreaseLoanPurposeContentSimplified({
  scenarioId = 'increase',
  ...props
}: Omit<AdapterProps, 'scenarioId'> & { scenarioId?: string }) {
  // These go into the React key. When one of them changes, React mounts a new adapter, which
  // discards the entries and the errors of the previous application.
  const { applyId, nodeId } = props.route.params ?? {}
  return <IncreaseLoanPurposeAdapter key={`${scenarioId} ${applyId} ${nodeId}`} {...props} scenarioId={scenarioId} />
}

IncreaseLoanPurposeContentSimplified.displayName = COMPONENT_DISPLAY_NAMES.INCREASE_LOAN_PURPOSE_CONTENT

const styles = StyleSheet.create({ below: { marginTop: px(32) }, locked: { pointerEvents: 'none' } })
