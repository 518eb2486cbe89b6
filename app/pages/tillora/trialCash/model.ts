import type { DailyTask } from './service'

/** Tasks only count as featured if they are at the start of the list. */
export function splitTasks(tasks: DailyTask[]) {
  const firstOrdinary = tasks.findIndex(task => task.featuredFirst !== 1)
  const count = firstOrdinary < 0 ? tasks.length : firstOrdinary
  return { featured: tasks.slice(0, count), ordinary: tasks.slice(count) }
}

const times = (done = 0, limit = 0, period = '') => `${done}/${limit} per ${period}`

/** By `taskType`. */
const FREQUENCIES: Record<number, (task: DailyTask) => string> = {
  1: task => times(task.curDayCompletionTimes, task.perDayMax, 'day'),
  2: task => times(task.curWeekCompletionTimes, task.perWeekMax, 'week'),
  3: () => 'once',
  4: () => 'once',
  5: () => 'unlimited',
  6: task => times(task.curMonthCompletionTimes, task.perMonthMax, 'month'),
}

/** The text below a task's name. */
export function frequencyLine(task: DailyTask) {
  const frequency = FREQUENCIES[task.taskType ?? 0]?.(task) ?? ''
  return task.subtaskName && frequency ? `${task.subtaskName}｜${frequency}` : (task.subtaskName ?? frequency)
}
