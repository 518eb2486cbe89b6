import { behindHostLoader } from 'app/bridge/hostLoader'
import { Card, LoadFailed, together } from 'app/components'
import { BASIC_DATA_TYPE, YES_OR_NO } from 'app/pages/security/identity/constants'
import {
  queryBasicDataNoChildren,
  queryCurMemberInfo,
  setMemberProfession,
} from 'app/pages/security/identity/memberService'
import { listIn, toastFailure, useLoad } from 'app/request'
import { useFormScroll, useOneAtATime } from 'app/utils'
import { Box, Text } from 'design-kit'
import { useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { noneIfRefused } from '../../creditNodes/personalInfo'
import { useVerifyStatusInfo } from '../../identity/store'
import { RadioGroup, SelectWithNoConfirm } from './components/choices'
import { KycPage } from './components/KycPage'
import { type KycProps, profileOf } from './model'

const LISTS = {
  profession: { label: 'Occupation', type: BASIC_DATA_TYPE.Occupation },
  sourceOfFunds: { label: 'Source of Funds', type: BASIC_DATA_TYPE.SourceOfFunds },
  annualIncome: { label: 'Annual Income', type: BASIC_DATA_TYPE.AnnualIncome },
  nationality: { label: 'Nationality', type: BASIC_DATA_TYPE.Nationality },
  positionHeld: { label: 'Position Held', type: BASIC_DATA_TYPE.PositionHeld },
}
type Listed = keyof typeof LISTS

const ALWAYS_ASKED: Listed[] = ['profession', 'sourceOfFunds', 'annualIncome', 'nationality']
const ANSWERS = Object.entries(YES_OR_NO).map(([label, value]) => ({ label, value }))

async function loadList(type: string) {
  const { data } = await queryBasicDataNoChildren({ type }).catch(noneIfRefused)
  const rows = listIn(data) ?? []
  return [type, rows.flatMap(({ name }) => (name ? [{ label: name, value: name }] : []))] as const
}

const loadLists = async () =>
  Object.fromEntries(await Promise.all(Object.values(LISTS).map(({ type }) => loadList(type))))

const getMemberInfo = async () => (await queryCurMemberInfo().catch(noneIfRefused)).data ?? {}

/** The member's financial profile, and whether they are politically exposed. */
export default function LoanKycCollectPEP({ navigation, route: { params } }: KycProps) {
  const { needAddress } = useVerifyStatusInfo()
  const { run, isRunning } = useOneAtATime()
  const lists = useLoad(loadLists)
  const member = useLoad(getMemberInfo)
  // Answers that have not loaded must not be overwritten.
  const known = together(lists, member)
  const [changes, setChanges] = useState<Partial<ReturnType<typeof profileOf>>>({})
  const [hasTried, setHasTried] = useState(false)
  const { scrollRef, at, passes } = useFormScroll()
  const profile = { ...profileOf(member.data), ...changes }
  const isExposed = profile.politicallyExposedPerson === YES_OR_NO.Yes
  /** A question is left out if the back-end has no answers to choose from. */
  const hasAnswers = (field: Listed) => !!lists.data?.[LISTS[field].type]?.length

  function save() {
    setHasTried(true)
    const asked = isExposed ? [...ALWAYS_ASKED, 'positionHeld' as const] : ALWAYS_ASKED
    if (!passes(Object.fromEntries(asked.filter(hasAnswers).map(field => [field, !profile[field]])))) return
    const answers = isExposed ? profile : { ...profile, currentPolitically: YES_OR_NO.No, positionHeld: '' }
    run(() => behindHostLoader(() => setMemberProfession(answers))).then(
      isSaved => isSaved && navigation.replace(needAddress ? 'LoanKycCompleteAddress' : 'LoanKycResult', params),
      toastFailure,
    )
  }

  const select = (field: Listed) => (
    <Box key={field} ref={at(field)}>
      <SelectWithNoConfirm
        title={LISTS[field].label}
        label={LISTS[field].label}
        value={profile[field]}
        options={lists.data?.[LISTS[field].type] ?? []}
        errorText={hasTried && !profile[field] && 'Please select'}
        onSelectChanged={value => setChanges({ ...changes, [field]: value })}
      />
    </Box>
  )
  const ask = (field: 'politicallyExposedPerson' | 'currentPolitically', question: string) => (
    <Box>
      <Text variant="fontT2" color="colorTextMain">
        {question}
      </Text>
      <RadioGroup
        value={profile[field]}
        options={ANSWERS}
        onChanged={value => setChanges({ ...changes, [field]: value })}
      />
    </Box>
  )

  return (
    <KycPage
      navigation={navigation}
      title="Additional Information"
      scrollRef={scrollRef}
      loading={known.isLoading}
      foot={<LoanButton title="Next" disabled={!known.data} loading={isRunning} onPress={save} />}
    >
      {known.hasFailed && <LoadFailed onRetry={known.reload} />}
      {known.data && (
        <>
          {ALWAYS_ASKED.some(hasAnswers) && <Card gap="spacingX8">{ALWAYS_ASKED.filter(hasAnswers).map(select)}</Card>}
          <Card gap="spacingX8">
            {ask(
              'politicallyExposedPerson',
              'Have you, or has a close relative, ever held a public or political office?',
            )}
            {isExposed && ask('currentPolitically', 'Do you or your relative still hold this office?')}
            {isExposed && hasAnswers('positionHeld') && select('positionHeld')}
          </Card>
        </>
      )}
    </KycPage>
  )
}
