/*
 * Shows the looks of Button, ButtonGroup and Tag side by side. Most button specimens go through
 * Row, which draws one look in each of the shared states, so a row always reads plain, disabled,
 * loading. Sizes, block buttons and tags are written out singly because they vary in other props.
 */
import { Box, Button, ButtonGroup, type ButtonProps, IconFont, Tag, Text, useTheme } from 'design-kit'
import { Specimen } from '../Specimen'

/**
 * The order matters to the reader: the first specimen names its buttons in this order. The empty
 * object stands for the plain state.
 */
const states: ButtonProps[] = [{}, { disabled: true }, { loading: true }]

/**
 * Draws one button for each state, so the specimen with three Rows holds nine buttons. The state
 * is spread last and wins over the look: a look with loading set to false would still load in the
 * third button. The index can serve as key because the list never changes its order.
 */
const Row = (look: ButtonProps) =>
  states.map((state, index) => <Button key={index} title="Button" {...look} {...state} />)

/**
 * Passed as the mark of a block button, to show that a mark can be any element.
 */
const Badge = () => (
  <Box backgroundColor="colorError" borderRadius="borderRadiusX4" paddingHorizontal="spacingX3">
    <Text variant="fontT1" color="iconWhite">
      New
    </Text>
  </Box>
)

export function Buttons() {
  // The icon inside the Deposit button takes a colour value from the theme, while the Tags name
  // their colours by token.
  const { colors } = useTheme()
  return (
    <>
      <Specimen title="Button: primary, disabled, loading" inRow>
        <Row />
      </Specimen>
      <Specimen title="secondary" inRow>
        <Row type="secondary" />
      </Specimen>
      <Specimen title="text" inRow>
        <Row type="text" />
      </Specimen>
      <Specimen title="fill: outline, none" inRow>
        <Row fill="outline" />
        <Row fill="outline" type="secondary" />
        <Row fill="none" />
      </Specimen>
      <Specimen title="size: large, middle, small, mini" inRow>
        <Button title="Large" size="large" />
        <Button title="Middle" size="middle" />
        <Button title="Small" size="small" />
        <Button title="Mini" size="mini" />
        <Button title="Busy" size="small" loading />
      </Specimen>
      <Specimen title="block; with an icon, a mark, a long title">
        <Button block title="Deposit" icon={<IconFont name="add" size={18} color={colors.iconWhite} />} />
        <Button block type="secondary" title="Invite friends" mark={<Badge />} />
        <Button block title="Withdraw everything that I have saved to my Kovalo balance today" />
      </Specimen>
      <Specimen title="ButtonGroup: chosen, disabled">
        <ButtonGroup
          activeIndex={0}
          disabledItems={[2]}
          options={[{ label: 'Daily' }, { label: 'Weekly' }, { label: 'Monthly' }]}
        />
      </Specimen>
      <Specimen title="Tag: plain, ghost, selected, disabled, closable" inRow>
        <Tag text="Plain" />
        <Tag text="Ghost" ghost color="colorPrimary" borderColor="colorPrimary" />
        <Tag text="Selected" selected backgroundColor="colorPrimarySecondary" color="colorPrimary" />
        <Tag text="Disabled" disabled backgroundColor="gray100" />
        <Tag text="Closable" closable />
      </Specimen>
      <Specimen title="Tag sizes" inRow>
        <Tag text="Large" size="large" backgroundColor="colorSuccess" />
        <Tag text="Middle" backgroundColor="colorAssist" />
        <Tag text="Small" size="small" backgroundColor="colorError" />
      </Specimen>
    </>
  )
}
