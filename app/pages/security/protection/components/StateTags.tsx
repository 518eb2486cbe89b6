/*
 * Shows the chosen states as tags in three columns, with a button below that opens the sheet. It
 * holds no selection itself: the cross on a tag only reports the state to `onRemove`, and the tag
 * goes once the parent passes a shorter list.
 */
import { GridView } from 'app/components'
import { Box, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { StateOption } from '../../model'

type StateTagsProps = {
  states: StateOption[]
  onRemove: (state: StateOption) => void
  onOpen: (isAdding: boolean) => void
}

/** The selected states, and the button that opens the sheet. */
export function StateTags({ states, onRemove, onOpen }: StateTagsProps) {
  const { colors } = useTheme()
  // An empty list removes the gap above the button, as there are no tags to keep apart from it,
  // and turns "Edit States" into "Add States". The flag also goes to `onOpen`, so the parent
  // learns which of the two was pressed.
  const isAdding = states.length === 0
  return (
    <Box gap={isAdding ? 'spacingNull' : 'spacingX8'}>
      <GridView
        numColumns={3}
        data={states}
        itemSpacing={{ horizontal: px(8), vertical: px(12) }}
        itemContainerStyle={{ alignItems: 'stretch' }}
        renderItem={state => (
          <Flex
            height={px(32)}
            paddingHorizontal="spacingX4"
            borderRadius="borderRadiusX4"
            backgroundColor="colorBackgroundGray"
          >
            <Text variant="fontT2" color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit flex={1}>
              {state.stateName}
            </Text>
            <IconFont
              name="close"
              size={px(12)}
              color={colors.colorTextAssist}
              accessibilityLabel={`Remove ${state.stateName}`}
              onPress={() => onRemove(state)}
            />
          </Flex>
        )}
      />
      <Button
        type="secondary"
        size="middle"
        title={isAdding ? 'Add States' : 'Edit States'}
        icon={<IconFont name={isAdding ? 'add' : 'Edit'} size={px(14)} color={colors.colorPrimary} />}
        style={{ alignSelf: 'center' }}
        onPress={() => onOpen(isAdding)}
      />
    </Box>
  )
}
