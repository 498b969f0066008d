/** What the programme says on the pages of the wheel of life. */
export const wheelTexts = {
  assessment_video_url: '/media/clip.mp4',
  assessment_description:
    '<h2>Welcome, {Name}</h2><p>Before you begin, look at where you stand. Five honest minutes are enough, and <b>only your coach reads them</b>.</p>',
  assessment_questions_description: '<p>There are no right answers. Take the first one that comes.</p>',
  assessment_submit_button_text: 'To my wheel',
  wheel_of_life_video_description:
    '<p>Ten means: <b>I would not change a thing</b>. One means: it hurts to look at it.</p>',
  wheel_of_life_description: '<p>Rate what is, not what should be.</p>',
  wheel_of_life_score_description: '{Name}, your wheel has {getScores} of {totalScores} points',
  wheel_of_life_description_after_rating:
    '<p>Imagine this wheel on a car. <b>Where would it shake?</b> That is where a small step changes most.</p>',
  wheel_of_life_intention_statement: '<h3>Your intention</h3><p>One sentence for the next ninety days.</p>',
  intention_statement_field_placeholder: 'I give myself...',
  wheel_of_life_submit_button_text: 'Begin my journey',
  thank_you_heading: '<h1>Thank you, {Name}</h1>',
  thank_you_description:
    '<p>Your wheel is with your coach. You will look at it again in ninety days, and smile.</p>',
  plan_heading_description: '<h2>Would you like company on the way?</h2>',
  plan_1_title_and_amount: '<h3>Sunday Circle</h3><p>£49 a month</p>',
  plan_1_description: '<p>A small group, every Sunday evening, with Sofia.</p>',
  plan_1_button_text: 'Join the circle',
  plan_1_button_link: 'https://orivel.example/website/sunday-circle',
  plan_2_title_and_amount: '<h3>One to One</h3><p>£190 a month</p>',
  plan_2_description: '<p>Two calls a month with a coach of your own, and messages in between.</p>',
  plan_2_button_text: 'Find my coach',
  plan_2_button_link: 'https://orivel.example/website/one-to-one',
  understand_science_description: '<p>Or begin right away: everything is open to you now.</p>',
  understand_science_button_text: 'Open Orivel',
};
