import { OCCUPATION_DATA, shortCutList } from '../options'

/** `item` marks the status that is followed by an occupation. */
export const WORK_DATA = ['On Job', 'Freelancer', 'Unemployed', 'Student', 'Merchant'].map((name, code) => ({
  code,
  name,
  item: name === 'On Job',
}))

/** By their first letters; most groups are empty. */
export const OCCUPATION_GROUPS = shortCutList.map(title => ({
  title,
  data:
    title === '#'
      ? [{ id: 17, content: 'Others' }]
      : OCCUPATION_DATA.filter(({ content }) => content.startsWith(title)),
}))

/** These are not asked for their income. */
export const WITHOUT_INCOME = ['Unemployed', 'Student']
