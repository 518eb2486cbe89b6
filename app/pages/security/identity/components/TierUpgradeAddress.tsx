/*
 * Lets the member complete an address by picking a state, an LGA and an area and typing the
 * street. Two loads feed it: the tree of areas and the stored address. The member's changes are
 * kept apart and laid over the stored address, and the resulting names are then looked up in the
 * tree to find the options and codes. Picking a higher level clears the ones below it. The form
 * and its Next button appear only if neither load has failed, and a saved address calls `onSaved`.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { withPageLoading } from 'app/bridge/hostLoader'
import { Card, LoadFailed, together } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { toastSorry, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box, Flex, IconFont, Input, px, Separator, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { SecurityPage } from '../../components/SecurityPage'
import {
  type Area,
  completeAddressInfo,
  type MemberAddress,
  queryAddressEnum,
  queryMemberAddress,
} from '../memberService'
import { CreditButton } from './CreditButton'

/**
 * Finds an area by its exact name among its siblings. A missing list counts as empty, so a lookup
 * below an unknown level gives `undefined` instead of throwing.
 */
const named = (areas: Area[] = [], name = '') => areas.find(({ areaName }) => areaName === name)

/**
 * The known levels of an address. In the back-end's record the LGA's name is `areaName` and the area's is `lgaName`;
 * the codes have matching names.
 */
function levelsOf(states: Area[], { stateName, areaName, lgaName }: Partial<MemberAddress>) {
  // Each level is searched only among the children of the one above. If the state is not found,
  // the LGA and the area are undefined too, even if their names exist elsewhere in the tree.
  const state = named(states, stateName)
  const lga = named(state?.children, areaName)
  return { state, lga, area: named(lga?.children, lgaName) }
}

type Props = { navigation: Navigation; onBack: () => void; onSaved: () => void }

export function TierUpgradeAddress({ navigation, onBack, onSaved }: Props) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  const { run } = useOneAtATime()
  // A reply without data becomes an empty list. That is not a failure: the form shows, but the
  // pickers have no options and stay disabled.
  const tree = useLoad(async () => (await queryAddressEnum()).data ?? [])
  const stored = useLoad(async () => (await queryMemberAddress()).data ?? {})
  // Holds only what the member has changed, so the stored address can arrive later without
  // overwriting anything.
  const [edits, setEdits] = useState<Partial<MemberAddress>>({})
  // Merges into the latest edits through the updater function, so several changes before the next
  // render add up.
  const edit = (more: Partial<MemberAddress>) => setEdits(before => ({ ...before, ...more }))

  // The order matters: edits win over stored values, and so do empty ones. With 'A' / 'B' / 'C'
  // stored, picking state 'D' stores `{ stateName: 'D', areaName: '', lgaName: '' }`, and the
  // draft becomes 'D' with two empty levels instead of keeping 'B' and 'C'.
  const draft = { ...stored.data, ...edits }
  const { stateName = '', areaName = '', lgaName = '', street = '' } = draft
  const states = tree.data ?? []
  // Found from the draft, so the options of the lower pickers follow each new choice at once.
  const { state, lga, area } = levelsOf(states, draft)
  // An approved address cannot change. A level that is in no list has to be selected again, or nothing could be sent.
  const approved = stored.data?.approved ? levelsOf(states, stored.data) : undefined

  useBackHandler(navigation, onBack)

  function onConfirm() {
    // Some LGAs are not divided further.
    if (!state || !lga || (!area && lga.children?.length)) {
      // Names the highest missing level: 'State' without a state, 'LGA' with only a state,
      // otherwise 'Area'. The member is thus led from top to bottom.
      return RNBridge.showShortToast(`Please select the ${state ? (lga ? 'Area' : 'LGA') : 'State'}`)
    }
    // Take care with the crossed keys: `lgaCode` belongs to the name in `areaName`, and `areaCode`
    // to the one in `lgaName`. For an LGA without children, the area's code and name are both sent
    // as empty text.
    const codes = { stateCode: state.areaCode, lgaCode: lga.areaCode, areaCode: area?.areaCode ?? '' }
    const names = { stateName, areaName, lgaName: area?.areaName ?? '' }
    // `onSaved` is called only if there is a reply; a failed request shows a toast and leaves the
    // form and its edits in place.
    run(() => withPageLoading(() => completeAddressInfo({ ...codes, ...names, street }))).then(
      reply => reply && onSaved(),
      toastSorry,
    )
  }

  // One failed load is enough to replace the form and hide the Next button, because codes can only
  // be found with the tree, and locks only with the stored address.
  const hasFailed = tree.hasFailed || stored.hasFailed
  return (
    <SecurityPage
      avoidsKeyboard
      title="Enter your address"
      onBack={onBack}
      loading={tree.isLoading || stored.isLoading}
      foot={!hasFailed && <CreditButton title="Next" onPress={onConfirm} />}
    >
      <Text variant="fontT3" color="colorTextNormal" marginBottom="spacingX8">
        Please enter full details of your current address.
      </Text>
      {hasFailed ? (
        <LoadFailed onRetry={together(tree, stored).reload} />
      ) : (
        <Card paddingTop="spacingX2">
          <AddressLevelPicker
            label="State"
            name={stateName}
            options={states}
            isLocked={!!approved?.state}
            onPick={name => edit({ stateName: name, areaName: '', lgaName: '' })}
          />
          <AddressLevelPicker
            label="LGA"
            name={areaName}
            options={state?.children}
            isLocked={!!approved?.lga}
            onPick={name => edit({ areaName: name, lgaName: '' })}
          />
          <AddressLevelPicker
            label="Area"
            name={lgaName}
            options={lga?.children}
            isLocked={!!approved?.area}
            onPick={name => edit({ lgaName: name })}
          />
          <Box marginTop="spacingX8">
            <Input.Base
              wingBlank={false}
              label="Address Details"
              placeholder="e.g. 32, Kolawole Street"
              selectionColor={primaryColor}
              value={street}
              onChangeText={text => edit({ street: text })}
            />
          </Box>
          <Text variant="fontT2" marginTop="spacingX4" style={{ color: primaryColor }}>
            *Including Street, House NO. or landmark or nearest bus stop
          </Text>
        </Card>
      )}
    </SecurityPage>
  )
}

type LevelProps = { label: string; name: string; options?: Area[]; isLocked: boolean; onPick: (name: string) => void }

/**
 * A row that shows the chosen name of one level and opens the host's list to change it. It works
 * with names only; the parent turns them into areas and codes.
 */
function AddressLevelPicker({ label, name, options = [], isLocked, onPick }: LevelProps) {
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  const listData = options.map(({ areaName }) => areaName)
  // A name that is not in the list has index -1, which is raised to 0 so that the first entry is
  // preselected. An empty or rejected answer leaves the level as it was.
  const pick = () =>
    run(() =>
      RNBridge.showCommonPopViewWithArray({
        listData,
        selectedIndex: Math.max(listData.indexOf(name), 0),
        title: label,
      }),
    ).then(
      chosen => chosen && onPick(chosen),
      () => {},
    )
  // Without options the row cannot be pressed. That keeps the order of choices: the LGA row opens
  // only after a known state is set, and the area row only after a known LGA that has children.
  return (
    <Pressable accessibilityRole="button" disabled={isLocked || options.length === 0} onPress={() => void pick()}>
      <Flex minHeight={px(56)} gap="spacingX4">
        <Text variant="fontT3" color="colorTextMain">
          {label}
        </Text>
        <Text
          variant="fontT3"
          color={name && !isLocked ? 'colorTextMain' : 'colorTextAssist'}
          textAlign="right"
          flex={1}
        >
          {name || 'Please select'}
        </Text>
        <IconFont name="down" size={px(16)} color={colors.colorTextAssist} />
      </Flex>
      <Separator thin />
    </Pressable>
  )
}
