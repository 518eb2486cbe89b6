import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { withPageLoading } from 'app/bridge/hostLoader'
import { Card, LoadFailed } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box, Flex, IconFont, Input, px, Separator, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { SecurityPage } from '../../components/SecurityPage'
import { tellFailure } from '../../failures'
import {
  type Area,
  completeAddressInfo,
  type MemberAddress,
  queryAddressEnum,
  queryMemberAddress,
} from '../memberService'
import { CreditButton } from './CreditButton'

const named = (areas: Area[], name: string) => areas.find(({ areaName }) => areaName === name)

type Props = { navigation: Navigation; onBack: () => void; onSaved: () => void }

export function TierUpgradeAddress({ navigation, onBack, onSaved }: Props) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  const { run } = useOneAtATime()
  const tree = useLoad(async () => (await queryAddressEnum()).data ?? [])
  const stored = useLoad(async () => (await queryMemberAddress()).data ?? {})
  const [edits, setEdits] = useState<Partial<MemberAddress>>({})
  const edit = (more: Partial<MemberAddress>) => setEdits(before => ({ ...before, ...more }))

  // The back-end keeps the LGA's name as `areaName` and the area's as `lgaName`; the codes go by their names.
  const { stateName = '', areaName = '', lgaName = '', street = '' } = { ...stored.data, ...edits }
  const states = tree.data ?? []
  const state = named(states, stateName)
  const lgas = state?.children ?? []
  const lga = named(lgas, areaName)
  const areas = lga?.children ?? []
  const area = named(areas, lgaName)
  const isLocked = !stored.data || !!stored.data.approved

  useBackHandler(navigation, onBack)

  function onConfirm() {
    if (!state || !lga || !area) {
      return RNBridge.showShortToast(`Please select the ${state ? (lga ? 'Area' : 'LGA') : 'State'}`)
    }
    const codes = { stateCode: state.areaCode, lgaCode: lga.areaCode, areaCode: area.areaCode }
    run(() => withPageLoading(() => completeAddressInfo({ ...codes, stateName, lgaName, areaName, street }))).then(
      reply => reply && onSaved(),
      tellFailure,
    )
  }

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
        <LoadFailed onRetry={() => Promise.all([tree.reload(), stored.reload()])} />
      ) : (
        <Card paddingTop="spacingX2">
          <AddressLevelPicker
            label="State"
            name={stateName}
            options={states}
            isLocked={isLocked}
            onPick={name => edit({ stateName: name, areaName: '', lgaName: '' })}
          />
          <AddressLevelPicker
            label="LGA"
            name={areaName}
            options={lgas}
            isLocked={isLocked}
            onPick={name => edit({ areaName: name, lgaName: '' })}
          />
          <AddressLevelPicker
            label="Area"
            name={lgaName}
            options={areas}
            isLocked={isLocked}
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

type LevelProps = { label: string; name: string; options: Area[]; isLocked: boolean; onPick: (name: string) => void }

function AddressLevelPicker({ label, name, options, isLocked, onPick }: LevelProps) {
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  const listData = options.map(({ areaName }) => areaName)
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
