/*
 * Edits the investment details of a mutual fund account. The option lists and, in mode 1, the
 * saved details are loaded together, and the member's changes are laid over them to give the form.
 * Saving sends the keys of the chosen options along with the employer and the office address,
 * while the names of picked options serve for display.
 */
import { FormField } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { useState } from 'react'
import { ProfilePage, type ProfileProps } from './components/AccountPage'
import { isSameKey, OptionChips, optionOf, PickedOption } from './components/choices'
import {
  getInvestmentInfo,
  getInvestmentInfoBaseData,
  type InvestmentInfo,
  ivestCreateOrEdit,
  type OptionKey,
} from './service'

/**
 * A pick stores its key and its name in one change, so the text shown belongs to the key that is
 * sent. `objectiveList` is a plain list of keys, unlike the saved `investmentObjectiveList`, whose
 * entries are objects.
 */
type Changes = InvestmentInfo & { occupationName?: string; incomeSourceName?: string; objectiveList?: OptionKey[] }

export default function MutualFundInvestmentInfo({ navigation, route }: ProfileProps) {
  const [changes, setChanges] = useState<Changes>({})
  const load = useLoad(async () => ({
    ...dataOf(await getInvestmentInfoBaseData()),
    saved: Number(route.params?.mode) === 1 ? (await getInvestmentInfo()).data : undefined,
  }))
  const { saved, occupationList, incomeSourceList, toleranceRiskList, investmentObjectiveList } = load.data ?? {}
  const form = { ...saved, ...changes }
  // Saving is possible once neither `occupation` nor `incomeSource` is undefined and a risk level
  // is chosen. A key of 0 counts as chosen, since the test is against undefined.
  const { occupation, incomeSource, employer = '', officeAddress = '' } = form
  // Goes through the loaded options, so a saved value without an option gives undefined and the
  // member has to choose again.
  const toleranceRisk = optionOf(toleranceRiskList, form.toleranceRisk)?.key
  // The edited list wins even when it is empty, because `??` passes over null and undefined only.
  // Otherwise deselecting the last objective would bring the saved ones back.
  const objectiveList =
    form.objectiveList ?? saved?.investmentObjectiveList?.flatMap(({ objective }) => objective ?? []) ?? []

  const change = (fields: Changes) => setChanges(before => ({ ...before, ...fields }))

  function toggleObjective(key: OptionKey) {
    // If removing the key shortens the list, it was chosen and is now dropped; if not, it is added
    // at the end. With 1 and 2 chosen, pressing 2 leaves 1, and pressing 3 gives 1, 2, 3.
    const others = objectiveList.filter(other => !isSameKey(other, key))
    change({ objectiveList: others.length < objectiveList.length ? others : [...others, key] })
  }

  return (
    <ProfilePage
      navigation={navigation}
      title="Investment Information"
      tip="The fund manager needs these details to upgrade your account."
      load={load}
      canSave={[occupation, incomeSource, toleranceRisk].every(key => key !== undefined)}
      save={() =>
        ivestCreateOrEdit({ occupation, employer, officeAddress, incomeSource, toleranceRisk, objectiveList })
      }
    >
      <PickedOption
        label="Occupation"
        options={occupationList}
        shown={form.occupationName}
        onPick={({ key, value }) => change({ occupation: key, occupationName: value })}
      />
      <FormField
        label="Employer"
        placeholder="Enter employer"
        value={employer}
        onChangeText={text => change({ employer: text })}
      />
      <FormField
        label="Office Address"
        placeholder="Enter office address"
        value={officeAddress}
        onChangeText={text => change({ officeAddress: text })}
      />
      <PickedOption
        label="Source of Income"
        options={incomeSourceList}
        shown={form.incomeSourceName}
        onPick={({ key, value }) => change({ incomeSource: key, incomeSourceName: value })}
      />
      <OptionChips
        label="Tolerance for Risk"
        options={toleranceRiskList}
        chosen={[toleranceRisk]}
        onPress={key => change({ toleranceRisk: key })}
      />
      <OptionChips
        label="Investment Objectives"
        options={investmentObjectiveList}
        chosen={objectiveList}
        onPress={toggleObjective}
      />
    </ProfilePage>
  )
}
