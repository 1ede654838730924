// @system android
import { expectConsole, openApp, screen } from '@/testing/app';
import { IssueType, issuesOf } from './issueTypes';

const openHealth = (params?: { health_state: string }) =>
  openApp({ registered: true, route: 'BatteryHealthAlertScreen', params });

test.each([
  ['cold', 'Your battery is experiencing a problem', /find a warm place/, ['Troubleshooting a cold battery']],
  ['dead', 'Your battery is reporting a dead state', /allow 15 minutes/, []],
  ['overheat', 'Your battery is reporting overheating', /cool down/, ['How to prevent battery overheating']],
  ['overvoltage', 'Your battery is reporting overvoltage', /^Unplug/, ['How to prevent overvoltage']],
])('a battery that reports “%s” gets its own advice', async (health_state, title, quickFix, howTo) => {
  await openHealth({ health_state });
  expect(screen.getByText(title)).toBeVisible();
  expect(screen.getByText(quickFix)).toBeVisible();
  expect(
    screen.queryAllByText(/^(How to prevent|Troubleshooting a)/).map(({ props }) => props.children),
  ).toEqual(howTo);
});

test.each([undefined, { health_state: 'constructor' }])(
  'the state %j is a problem without advice',
  async (params) => {
    expectConsole(/Unknown battery health title state passed in: (null|constructor)/);
    await openHealth(params);
    expect(screen.getByText('Your battery is experiencing a problem')).toBeVisible();
    expect(screen.getByText('Quick fix')).toBeVisible();
  },
);

const good = {
  level_drop_health: 'good',
  charge_health: 'good',
  sleeping_discharge_health: 'good',
  awake_discharge_health: 'good',
  voltage_health: 'good',
};

test.each<[object, IssueType[]]>([
  [{ charge_health: 'poor', level_drop_health: 'poor' }, [IssueType.LevelDrop, IssueType.PoorChargeRate]],
  [{ charge_health: 'Poor', other_health: 'poor' }, []],
  [{ charge_health: 'poor', voltage_health: null }, []],
])('the ratings %j are the symptoms %j', (ratings, issues) => {
  expect(issuesOf({ ...good, ...ratings })).toEqual(issues);
});

test.each([
  [{ level_drop_health: 'poor' }, 0],
  [{ level_drop_health: 'poor', voltage_health: 'poor' }, 1],
])('symptoms are counted from two on: %j', async (ratings, countLines) => {
  await openApp({
    registered: true,
    route: 'BatteryPerformanceAlertScreen',
    params: { ...good, ...ratings },
  });
  expect(screen.getByText('adjusts below 90% after being disconnected')).toBeVisible();
  expect(screen.queryAllByText(/symptoms were detected/)).toHaveLength(countLines);
});
