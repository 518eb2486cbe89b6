import { failureOf, isUntold, markTold } from 'app/request'
import { useIsOpen } from 'app/utils'
import { GUARANTOR_BOOST_FORM_COPY as COPY, GuarantorBoostAssistBanner } from '../../form/guarantor'
import { useCommonDict } from '../../form/pickers/useCommonDict'
import { useEntries } from '../../form/useEntries'
import { NodeElementName, showGuarantorNodeConfirmErrorModal, useOptimizedRouteNode } from '../../route'
import { type DictByField, groupCommonDictByFieldName } from '../components/dictionaries'
import {
  type ConfirmAndNext,
  createFormScope,
  NodeFoot,
  NodePage,
  NodeScreen,
  type NodeScreenProps,
  useNodeClicks,
  useNodeData,
  useNodeSubmit,
} from '../frame'
import { GuarantorBoostFormSections, GuarantorBoostPageInset } from './GuarantorBoostFormSections'
import {
  buildGuarantorBoostNodeConfirmPayload,
  createEmptyGuarantorBoostFormState,
  type GuarantorBoostFormState,
  isGuarantorBoostFormValid,
  mapGuarantorQueryNodePageDataToFormState,
} from './model'
import { GUARANTOR_BOOST_SECTIONS, GUARANTOR_COMMON_DICT_FIELD_NAMES } from './schema'

const DICTIONARIES = { fieldNames: GUARANTOR_COMMON_DICT_FIELD_NAMES }

/** The stored guarantor only fills an untouched form. Otherwise the details of two people could be mixed. */
function useGuarantorForm() {
  const stored = mapGuarantorQueryNodePageDataToFormState(useNodeData())
  const [entries, edit] = useEntries<GuarantorBoostFormState>('guarantor')
  const formOf = (entered?: Partial<GuarantorBoostFormState>) => ({
    ...createEmptyGuarantorBoostFormState(),
    ...(entered ?? stored),
  })
  const setForm = (change: (form: GuarantorBoostFormState) => GuarantorBoostFormState) =>
    edit(entered => change(formOf(entered)))
  return [formOf(entries), setForm] as const
}

const [GuarantorScope, useGuarantor] = createFormScope(useGuarantorForm)

function Fields({ dictByField }: { dictByField: DictByField }) {
  const apiData = useNodeData()
  const [form, setForm] = useGuarantor()
  return (
    <GuarantorBoostFormSections
      copy={COPY}
      sections={GUARANTOR_BOOST_SECTIONS}
      form={form}
      setForm={setForm}
      dictByField={dictByField}
      apiData={apiData}
    />
  )
}

function Foot({ track }: { track: (element: string) => void }) {
  const { handleConfirmAndNext } = useOptimizedRouteNode()
  const isOpen = useIsOpen()
  const [form] = useGuarantor()

  // This node's failures have no toast; some have the "Application failed" dialog.
  const confirmOrExplain: ConfirmAndNext = (fields, isSkip) =>
    handleConfirmAndNext(fields, isSkip).catch(failure => {
      if (isOpen.current && isUntold(failure)) {
        markTold(failure)
        showGuarantorNodeConfirmErrorModal({ content: failureOf(failure).respMsg || 'Please try again.' })
      }
      throw failure
    })
  const { confirm, isSubmitting } = useNodeSubmit(confirmOrExplain)

  const submit = () =>
    confirm(() => {
      track(NodeElementName.CONFIRM)
      return buildGuarantorBoostNodeConfirmPayload(form)
    })

  return (
    <NodeFoot
      submitTitle={COPY.confirmButtonText}
      disabled={!isGuarantorBoostFormValid(form) || isSubmitting}
      handleConfirmAndNext={confirmOrExplain}
      onSubmit={submit}
      onSkipLog={() => track(NodeElementName.SKIP)}
    />
  )
}

function BusinessLoanGuarantorBoostApplicationForm() {
  const track = useNodeClicks('guarantorBoostApplication')
  const { data: items, error, refresh } = useCommonDict(DICTIONARIES)
  return (
    <GuarantorScope>
      <NodePage
        title={COPY.nodePageTitle}
        autoConfig={{ autoTitle: false }}
        alsoNeeds={{ isLoading: false, hasFailed: !!error, reload: refresh }}
        onQuit={() => track(NodeElementName.QUIT)}
        bottomContent={<Foot track={track} />}
      >
        <GuarantorBoostAssistBanner {...COPY.topBanner} />
        <GuarantorBoostPageInset>
          <Fields dictByField={groupCommonDictByFieldName(items)} />
        </GuarantorBoostPageInset>
      </NodePage>
    </GuarantorScope>
  )
}

export default function BusinessLoanNodeGuarantorBoostApplication(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="guarantorBoostApplication">
      <BusinessLoanGuarantorBoostApplicationForm />
    </NodeScreen>
  )
}
